namespace QvCore.Puzzle.Ingame.RenderProcess;

/// <summary>The render process of a headless run: nothing is shown and nothing is waited for.</summary>
internal sealed class QvVerifyRenderProcess : QvRenderProcess;
