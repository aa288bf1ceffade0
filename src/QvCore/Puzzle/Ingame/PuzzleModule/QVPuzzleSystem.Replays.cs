using QvApiModels.InGameVerifier;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <content>Playing recorded moves again.</content>
public abstract partial class QVPuzzleSystem
{
    /// <summary>Makes a recorded move. The answer is whether the board allows it.</summary>
    public bool Repeat(InGameStep step) => step.CommandType == InputCommandType.SelectBlock
        ? InputProcessor.SelectBlock(step.Value1)
        : InputProcessor.ProcessInputSwap(step.Value1, step.Value2);

    /// <summary>An update for which no time has to pass: what was sent with a delay arrives at once.</summary>
    public void UpdateAtOnce()
    {
        Update();
        MessageDelivery.SendImmediateOnAllList();
    }
}
