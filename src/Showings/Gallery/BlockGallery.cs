/*
 * Fills a grid with one cell per sample block, then lets the blocks move at a fixed interval.
 * OnStarted walks the lazy list from Samples, makes a view for each look and keeps both together
 * in _shown. Act later goes through those pairs and picks each block's movement from the look it
 * was first shown with. The atlas and the impact height are set before the first view is made.
 */
using Game.Board.Blocks;
using Game.Board.Views;
using Game.Board.Views.Gimmicks;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>Every kind of block side by side. Once in a while they all show what they do in action, or how they take a hit.</summary>
public sealed class BlockGallery : Component
{
    private const float ActionSeconds = 2.5f;

    /// <summary>
    /// Guns and Obstacles are filtered from this array, and static fields are set in the order they
    /// are written, so it has to stay above them.
    /// </summary>
    private static readonly BlockTypeExt[] Kinds = [.. Enum.GetValues<BlockTypeExt>().Where(static kind => BlockKinds.Of(kind).MaxHp > 0)];
    private static readonly BlockTypeExt[] Guns = [.. Kinds.Where(static kind => BlockKinds.Of(kind).Has(BlockTraits.Unbreakable))];
    private static readonly BlockTypeExt[] Obstacles = [.. Kinds.Where(static kind => BlockKinds.Of(kind).IsSturdy)];

    [Bind] private Grid _grid;
    [Bind] private GameObject _cell;

    private readonly List<(QvUIBlock View, BlockLook Look)> _shown = [];

    protected override void OnStarted()
    {
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        GatlingBlockSpineAnimation.ImpactHeight = Screen.Height / 4;
        foreach (var sample in Samples())
        {
            var cell = _cell.Copy(_grid.GameObject);
            cell.SetActive(true);
            var view = QvUIBlock.CreateAndActive();
            view.SetInfo(0, null);
            view.SetParent(cell.Transform);
            view.Show(sample);
            _shown.Add((view, sample));
        }

        CallLater(ActionSeconds, Act, ActionSeconds);
    }

    private static IEnumerable<BlockLook> Samples()
    {
        int count = 0;
        // The counter runs on across all the samples, so the colours go round in fives: calls 0 to
        // 4 give Red to Red + 4, and call 5 gives Red again.
        BlockType NextColor() => BlockType.Red + (count++ % 5);

        for (int i = 0; i < 5; i++) yield return Sample(NextColor(), BlockTypeExt.Normal);
        yield return Sample(BlockType.Gold, BlockTypeExt.Normal);
        yield return Sample(BlockType.ItemBox, BlockTypeExt.Normal);
        // Normal, the guns and the obstacles have loops of their own here, so they are taken out
        // first to keep them from appearing twice.
        foreach (var kind in Kinds.Except([BlockTypeExt.Normal, .. Guns, .. Obstacles])) yield return Sample(NextColor(), kind, kind == BlockTypeExt.Witch ? 1 : 3);
        foreach (var kind in new[] { BlockTypeExt.ColorBomb, BlockTypeExt.ColorBerry })
        {
            yield return Sample(NextColor(), kind, 2);
            yield return Sample(NextColor(), kind, 1);
        }

        foreach (var kind in Guns) yield return Sample(BlockType.Gimmick, kind, kind == BlockTypeExt.RotatingCanon ? 1 : 4);
        // One sample for each state of wear, fullest first: a kind with MaxHp 3 gives samples with
        // 3, 2 and 1.
        foreach (var kind in Obstacles)
            for (int hp = BlockKinds.Of(kind).MaxHp; hp > 0; hp--) yield return Sample(BlockType.Gimmick, kind, hp);
        // The hit points also choose what damages the box: 5 gives AnyBlock + 5 and 1 gives
        // AnyBlock + 1, so five values in a row after AnyBlock are seen.
        for (int hp = 5; hp > 0; hp--) yield return Sample(BlockType.Gimmick, BlockTypeExt.Box, hp) with { DamagedByAroundType = BlockDamagedByAroundType.AnyBlock + hp };
        foreach (var cover in new[] { BlockCoveredType.SpiderWeb, BlockCoveredType.Chain })
            for (int hp = 2; hp > 0; hp--) yield return Sample(NextColor(), BlockTypeExt.Normal, hp) with { BlockCoveredType = cover };
        yield return Sample(NextColor(), BlockTypeExt.Normal) with { BlockCoveredType = BlockCoveredType.ChainUnbroken };
    }

    /// <param name="value">Whatever the kind counts: hit points, turns or a direction.</param>
    private static BlockLook Sample(BlockType type, BlockTypeExt kind, int value = 1) => new(type, kind)
    {
        DamagedByAroundType = BlockDamagedByAroundType.AnyBlock,
        CurrHp = value,
        PropCurrHP = value,
        GimmickCurrValue01 = value,
        GimmickCurrValue02 = value,
        GimmickDataValue02 = value,
    };

    private void Act()
    {
        foreach (var (view, sample) in _shown)
        {
            var action = QvPuzzleUIUtils.ConvertBlockAnimationState(sample.BlockTypeExt);
            bool takesHits = Obstacles.Contains(sample.BlockTypeExt) || sample.Cover is BlockCoveredType.SpiderWeb or BlockCoveredType.Chain;
            // The first case that fits wins. An obstacle or a breakable cover goes before the
            // kind's own action, and the last case relies on the order of BlockTypeExt: kinds
            // after Missile without an action stay still.
            if (takesHits)
            {
                // One point more and then the sample's own value makes the view see a loss, such
                // as 3 to 2. It ends on the look it began with, so the next round can do the same.
                view.Show(sample with { CurrHp = sample.CurrHp + 1, PropCurrHP = sample.PropCurrHP + 1 });
                view.Show(sample);
            }
            else if (sample.Cover != BlockCoveredType.None) view.PlayBlockObjectAnimation(QvUIBlockObjectType.ChainUnbroken, QvUIBlockAnimationState.Shake);
            else if (action != QvUIBlockAnimationState.None) view.PlayBlockObjectAnimationAll(action);
            else if (sample.BlockTypeExt == BlockTypeExt.Normal) view.PlayBlockObjectAnimationAll(QvUIBlockAnimationState.PossibleSwap);
            else if (sample.BlockTypeExt <= BlockTypeExt.Missile) view.PlayBlockObjectAnimationAll(QvUIBlockAnimationState.MakeSpecialBlock);
        }
    }
}
