/*
 * Measures the game time between the last fall of a move and the opening of the input. Each
 * scenario fills two gaps in a fixed stage, plays the same swap once per seed on the caller's rig,
 * and reports the longest delay for comparison with Most.
 */
using Game.Board.Blocks;
using Game.Board.Views;
using QvEngine;

namespace Battle.Tests.Board;

/// <summary>Measures how soon the player may move again, once the last block of a move stands.</summary>
/// <param name="Most">The game seconds that are allowed.</param>
public sealed record InputDelay(string Move, double Most, string Counter, string LastRow)
{
    private const int Seeds = 5;

    public static readonly InputDelay[] All =
    [
        new("a plain match", 0.1, "B", "B R P . ."),
        new("a bomb counts down", 0.2, "B!", "B R P . ."),
        new("four guns fire", 0.8, "B", "E E E E ."),
    ];

    /// <summary>The longest of several games.</summary>
    internal double Measure(BoardRig rig)
    {
        double longest = 0;
        for (uint seed = 1; seed <= Seeds; seed++) longest = Math.Max(longest, Measure(rig, seed));
        return longest;
    }

    private double Measure(BoardRig rig, uint seed)
    {
        double lastMove = 0;
        rig.Start(Stages.Of("R G B Y P . .", $"G R Y P {Counter} . .", "B R P G Y . .", $"Y P {LastRow}", ". . . . . . .", ". . . . . . ."), seed);
        rig.Watch = () =>
        {
            foreach (QvRenderBlock block in rig.Puzzle.RenderBlockManager.All)
            {
                // Overwritten in each frame in which a block is still falling, so it ends as the
                // last such moment of the whole cascade.
                if (block.CurrentState == block.States.FullStepDown && !block.States.FullStepDown.HasLanded) lastMove = Time.Now;
            }
        };
        rig.Swap(0, 0, 1, 0);
        rig.Step();
        // The drag ends only after one frame, in which the rules have taken the swap.
        QvUIBlock.EndDrag();
        rig.PlayUntilInputOpens();
        rig.Watch = null;
        return Time.Now - lastMove;
    }
}
