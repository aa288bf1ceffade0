using QvCore.Puzzle.Ingame.RenderProcess;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>A puzzle without a screen. Nothing waits for anything, so a whole turn takes a few updates.</summary>
internal sealed class QvVeriifyPuzzleSystem(Action<string>? reportError = null)
    : QVPuzzleSystem(new HeadlessPuzzleClock(), new QvPuzzlePropertyData(), new QvVerifyRenderProcess(), reportError);
