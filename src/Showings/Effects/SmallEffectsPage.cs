/*
 * Sets out obstacles on a filled board, waits half a second so that they can be seen, then breaks
 * them together with a match, two swaps and a new special block.
 */
using System.Collections;
using System.Numerics;
using QvCore.Puzzle.Common;
using QvEngine.Routines;

namespace Showings.Effects;

/// <summary>Matches, swaps and all that breaks, side by side.</summary>
public sealed class SmallEffectsPage : EffectPage
{
    protected override IEnumerator Play()
    {
        Begin("Matches, swaps and obstacles");
        // Pairs each obstacle's sprite with the factory method that breaks it, so a new one needs
        // just a line here.
        var obstacles = new (int X, int Y, string Sprite, Func<Vector2, float> Break)[]
        {
            (1, 4, "itemblock_stone_1", Factory.CreateStoneBlockDestroyEffect),
            (3, 4, "itemblock_box_1", Factory.CreateBoxBlockDestroyEffect),
            (5, 4, "itemblock_oak_1", Factory.CreateOakBlockChangeBlockEffect),
            (1, 7, "itemblock_chain_1", Factory.CreateChainBrokeEffect),
            (3, 7, "itemblock_cobwebs_1", Factory.CreateSpiderBrokeEffect),
        };
        foreach (var (x, y, sprite, _) in obstacles) Put(x, y, sprite);
        Put(5, 7, "itemblock_swamp_2");
        yield return Wait.Seconds(0.5f);

        for (int x = 1; x <= 5; x++)
        {
            Factory.CreateBlockMatchEffect(At(x, 1));
            Burst(x, 1, 0.1f);
        }

        foreach (var (x, y, _, hit) in obstacles)
        {
            Put(x, y, null);
            hit(At(x, y));
        }

        // The swamp spreads to the cell in row 6, whose sprite follows 0.2 seconds later.
        Factory.CreateSwampBlockEffect(At(5, 7), At(5, 6));
        Factory.CreateBlockSwapMove(At(0, 9), At(1, 9), 0.16f, isCatHand: false);
        Factory.CreateBlockSwapMove(At(5, 9), At(6, 9), 0.3f, isCatHand: true);
        Factory.CreateBlockMakeSpecialBlockCell(At(3, 9));
        yield return Wait.Seconds(0.2f);

        Put(5, 6, "itemblock_swamp_1");
        Factory.CreateBlockMakeSpecialBlock(At(3, 9), BlockTypeExt.Horizontal);
        // ColorAt gives Red for (3, 9), since 3 + 18 + 1 + 3 is 25, so the sprite is
        // "item_Red_s1".
        Put(3, 9, $"item_{ColorAt(3, 9)}_s1");
        yield return Wait.Seconds(1);
    }
}
