// Loads the bench code with a dynamic import and does nothing else.
import('../scripts/bench/page.ts');
