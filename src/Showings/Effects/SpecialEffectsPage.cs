/*
 * Runs a table of captions and starting actions, each on a freshly filled board. An action only
 * starts effects and delayed bursts and returns at once; Play does the waiting. Whatever an action
 * delays must be over within 1.8 seconds, or it would clear blocks of the next show.
 */
using System.Collections;
using System.Numerics;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using QvEngine.Routines;

namespace Showings.Effects;

/// <summary>The special blocks and their merges, one every two seconds.</summary>
public sealed class SpecialEffectsPage : EffectPage
{
    private const int X = 3;
    private const int Y = 5;

    protected override IEnumerator Play()
    {
        var shows = new (string Caption, Action Start)[]
        {
            ("Stripes", Stripes), ("Missile", Missile), ("Colour gem", Lightning), ("Merge", Merge), ("Two missiles", TwoMissiles),
            ("Stripe and gem", BigStripe), ("Two gems", TwoGems), ("Shuffle", () => Factory.CreateShuffle(At(X, Y))),
        };
        foreach (var (caption, start) in shows)
        {
            Begin(caption);
            yield return Wait.Seconds(0.2f);
            start();
            yield return Wait.Seconds(1.8f);
        }
    }

    private void Stripes()
    {
        Factory.CreateBlockStripeEffect(BlockType.Red, BlockTypeExt.Horizontal, At(2, 3), isYEffect: false);
        Factory.CreateBlockStripeEffect(BlockType.Green, BlockTypeExt.Vertical, At(5, 7), isYEffect: true);
        // Row 3 bursts outwards from column 2, and column 5 from row 7. Where they cross, the row
        // decides: (5, 3) goes after 0.18 seconds, not 0.24.
        BurstAll(static (x, y) => y == 3 ? Math.Abs(x - 2) * 0.06f : x == 5 ? Math.Abs(y - 7) * 0.06f : null);
    }

    private void Missile()
    {
        Factory.CreateGimmickCrossBoom(At(X, Y));
        // The sum of both distances makes a cross of five cells.
        BurstAll(static (x, y) => Math.Abs(x - X) + Math.Abs(y - Y) <= 1 ? 0 : null);
    }

    private void Lightning()
    {
        const float Interval = 0.06f, AllBurst = 1.1f;
        var color = ColorAt(X, Y);
        // Numbers 14 to 62, which are rows 2 to 8 in full: 14 is cell (0, 2).
        var cells = Enumerable.Range(2 * Columns, 7 * Columns).Select(static cell => (X: cell % Columns, Y: cell / Columns));
        // The gem's own cell is left out, as it is the source of the bolts. Twelve others share
        // its colour.
        var struck = cells.Where(cell => ColorAt(cell.X, cell.Y) == color && cell != (X, Y)).ToList();
        Put(X, Y, null);
        Factory.CreateBlockCandyLightningSphere(color, BlockTypeExt.ColorGem, At(X, Y), struck.Count * Interval);
        foreach (var (index, (x, y)) in struck.Index())
        {
            // Bolts go out one by one, the twelfth at 0.66 seconds, but all struck blocks burst
            // together at 1.1. More cells or a longer interval must still keep the last bolt
            // before that.
            Burst(x, y, AllBurst);
            CallLater(index * Interval, () =>
            {
                Factory.CreateBlockCandyLightning(At(x, y), At(X, Y));
                Factory.CreateBlockCandyLightningHit(At(x, y), useLoop: false, 0);
            });
        }
    }

    private void Merge()
    {
        Put(X, Y, null);
        Factory.CreateBlockMergeCompleteEffect(At(X, Y), At(X, Y), true, true, BlockType.Blue, BlockTypeExt.Missile, BlockType.Yellow, BlockTypeExt.Horizontal);
    }

    private void TwoMissiles()
    {
        Factory.CreateExtendBoom(At(X, Y));
        // Limiting each distance by itself makes a square of nine cells.
        BurstAll(static (x, y) => Math.Abs(x - X) <= 1 && Math.Abs(y - Y) <= 1 ? 0 : null);
    }

    private void BigStripe()
    {
        Factory.CreateBlockStripeBombEffectNew(At(X, Y), BlockType.Yellow, Sprites.Find("item_Yellow_s1"), Sprites.Find("item_Yellow_s2"), isHorizontal: true);
        // Rows 4 to 6 wait half a second, then burst from the middle column outwards; the edges go
        // at 0.68.
        BurstAll(static (x, y) => Math.Abs(y - Y) <= 1 ? 0.5f + (Math.Abs(x - X) * 0.06f) : null);
    }

    private void TwoGems()
    {
        Factory.CreateBigBoom(At(X, Y));
        // Takes in the whole board as a growing circle; the corners, 5.83 cells away, burst last
        // at about 0.47 seconds.
        BurstAll(static (x, y) => new Vector2(x - X, y - Y).Length() * 0.08f);
    }
}
