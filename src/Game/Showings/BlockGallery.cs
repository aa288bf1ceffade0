using Game.Board.Views;
using Game.Board.Views.Gimmicks;
using Game.GameService.Resources;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Showings;

/// <summary>Every kind of block side by side. Once in a while they all show what they do in action, or how they take a hit.</summary>
public sealed class BlockGallery : Component
{
    private const float ActionSeconds = 2.5f;

    private static readonly BlockTypeExt[] Guns =
    [
        BlockTypeExt.Special_Cannon, BlockTypeExt.Special_OldCannon, BlockTypeExt.EnemyCanon, BlockTypeExt.RotatingCanon,
        BlockTypeExt.Special_Gatling, BlockTypeExt.Special_EnhancedGatling, BlockTypeExt.Special_SnowGatling,
    ];

    private static readonly BlockTypeExt[] Obstacles = [BlockTypeExt.Stone, BlockTypeExt.Box, BlockTypeExt.Oak, BlockTypeExt.Swamp];

    [Bind] private Grid _grid;
    [Bind] private GameObject _cell;

    private readonly List<(QvUIBlock View, BlockSample Sample)> _shown = [];
    private int _round;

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
            sample.ShowOn(view);
            _shown.Add((view, sample));
        }

        CallLater(ActionSeconds, Act, ActionSeconds);
    }

    private static IEnumerable<BlockSample> Samples()
    {
        int count = 0;
        BlockType NextColor() => BlockType.Red + (count++ % 5);

        for (int i = 0; i < 5; i++) yield return new(NextColor(), BlockTypeExt.Normal);
        yield return new(BlockType.Gold, BlockTypeExt.Normal);
        yield return new(BlockType.ItemBox, BlockTypeExt.Normal);
        for (var kind = BlockTypeExt.Horizontal; kind <= BlockTypeExt.VenakaHorizontal; kind++)
            if (!Guns.Contains(kind) && !Obstacles.Contains(kind)) yield return new(NextColor(), kind, kind == BlockTypeExt.Witch ? 1 : 3);
        foreach (var kind in new[] { BlockTypeExt.ColorBomb, BlockTypeExt.ColorBerry })
        {
            yield return new(NextColor(), kind, 2);
            yield return new(NextColor(), kind, 1);
        }

        yield return new(NextColor(), BlockTypeExt.ColorClown, 1);
        foreach (var kind in Guns) yield return new(BlockType.Gimmick, kind, kind == BlockTypeExt.RotatingCanon ? 1 : 4);
        for (int hp = 5; hp > 0; hp--) yield return new(BlockType.Gimmick, BlockTypeExt.Box, hp);
        for (int hp = 2; hp > 0; hp--) yield return new(BlockType.Gimmick, BlockTypeExt.Oak, hp);
        for (int hp = 5; hp > 0; hp--) yield return new(BlockType.Gimmick, BlockTypeExt.Box, hp) { DamagedBy = BlockDamagedByAroundType.AnyBlock + hp };
        for (int hp = 2; hp > 0; hp--) yield return new(BlockType.Gimmick, BlockTypeExt.Swamp, hp);
        for (int hp = 3; hp > 0; hp--) yield return new(BlockType.Gimmick, BlockTypeExt.Stone, hp);
        foreach (var cover in new[] { BlockCoveredType.SpiderWeb, BlockCoveredType.Chain })
            for (int hp = 2; hp > 0; hp--) yield return new(NextColor(), BlockTypeExt.Normal, hp) { Cover = cover };
        yield return new(NextColor(), BlockTypeExt.Normal) { Cover = BlockCoveredType.ChainUnbroken };
    }

    private void Act()
    {
        _round++;
        foreach (var (view, sample) in _shown)
        {
            var action = QvPuzzleUIUtils.ConvertBlockAnimationState(sample.Kind);
            bool takesHits = Obstacles.Contains(sample.Kind) || sample.Cover is BlockCoveredType.SpiderWeb or BlockCoveredType.Chain;
            if (takesHits)
            {
                (sample with { Value = sample.Value + 1 }).ShowOn(view);
                sample.ShowOn(view);
            }
            else if (sample.Cover != BlockCoveredType.None) view.PlayBlockObjectAnimation(QvUIBlockObjectType.ChainUnbroken, QvUIBlockAnimationState.Shake);
            else if (action != QvUIBlockAnimationState.None) view.PlayBlockObjectAnimationAll(action);
            else view.PlayBlockObjectAnimationAll(_round % 2 == 1 ? QvUIBlockAnimationState.MakeSpecialBlock : QvUIBlockAnimationState.Emotion);
        }
    }
}
