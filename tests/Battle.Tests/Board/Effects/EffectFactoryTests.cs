/*
 * Checks the life of board effects: the factory shows them as children of _layer, they end after
 * some frames, and the cache keeps them under _pool for their next use. The constructor loads the
 * atlas, then prepares the cache and the factory, and Dispose releases the static cache before the
 * base class cleans up. Tests mostly create an effect, step some frames and look at Last or at the
 * child counts. ShowAll starts a broad set at once and tells whether each call succeeded.
 */
using System.Numerics;
using Game.Board.Effects;
using Game.Board.Views;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Battle.Tests.Board.Effects;

public sealed class EffectFactoryTests : PackageTest
{
    private static readonly Vector2 Here = new(50, -200);
    private static readonly Vector2 There = new(-150, -50);

    private readonly QvPuzzleUIEffectFactory _factory = new();
    private readonly GameObject _layer;
    private readonly GameObject _pool;

    public EffectFactoryTests()
    {
        (_layer, _pool) = (new GameObject("layer"), new GameObject("pool"));

        // A large board is scaled as a whole; all places that effects are given are still on the screen.
        (_layer.Transform.Scale, _layer.Transform.Position) = (new Vector2(0.75f), new Vector2(0, -300));
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        QvPuzzleUIEffectCache.Initialize(_pool.Transform);
        // The same layer serves as all three parents, so effects end up in one place, where Last
        // and the child counts find them.
        _factory.Initialize(null, _layer.Transform, _layer.Transform, _layer.Transform, null);
    }

    /// <summary>
    /// The newest child of the layer, so read it right after creating an effect. A reused effect is
    /// found here too, since it comes back from the pool. An empty layer makes this throw.
    /// </summary>
    private QvPuzzleUIEffect Last => _layer.Children[^1].Get<QvPuzzleUIEffect>()!;

    public override void Dispose()
    {
        QvPuzzleUIEffectCache.Release();
        base.Dispose();
    }

    [Fact]
    public void Every_effect_ends_by_itself_and_its_next_use_allocates_nothing()
    {
        Assert.True(ShowAll());
        int shown = _layer.ChildCount;
        Step(120);
        // After 120 frames the layer must be empty and the pool must hold as many objects as were
        // shown, so none was destroyed or lost.
        Assert.Equal((0, 0, shown), (QvPuzzleUIEffect.ActiveCount, _layer.ChildCount, _pool.ChildCount));

        // The first round has filled the pool, so this one measures reuse alone.
        Assert.Equal(0, Allocation.Of(() =>
        {
            ShowAll();
            Step(120);
        }));
        // An unchanged count shows that the second round took its objects from the pool and added
        // none.
        Assert.Equal(shown, _pool.ChildCount);
        Assert.Empty(Errors.Concat(Warnings));
    }

    [Fact]
    public void No_effect_is_hidden_while_its_particles_are_still_in_plain_sight()
    {
        Assert.True(ShowAll());
        var emitters = new List<Particles>();
        // Collected once, while the effects are in the layer. The list stays good afterwards
        // because hidden effects are kept in the pool, not destroyed.
        _layer.GetAllInChildren(emitters);
        float[] left = new float[emitters.Count];
        for (int frame = 0; frame < 120; frame++)
        {
            Step(1);
            foreach (var (i, emitter) in emitters.Index())
            {
                // Looks at the time left in the frame before, as a hidden emitter can no longer
                // tell. One that goes off with 0.3 s left fails, one with 0.05 s passes. In the
                // first frame the value is still 0.
                Assert.True(emitter.IsActiveAndEnabled || left[i] < 0.1f, $"{emitter.GameObject.GetInParents<QvPuzzleUIEffect>()!.Type} cut off {left[i]} s.");
                // The longest remaining life among the live particles, or 0 if there are none.
                left[i] = emitter.Live.ToArray().Select(static particle => particle.Remaining).DefaultIfEmpty().Max();
            }
        }
    }

    [Fact]
    public void An_effect_hidden_twice_is_handed_out_once_and_tells_of_it_once()
    {
        _factory.CreateBlockMatchEffect(Here);
        var first = Last;
        int told = 0;
        first.OnHide = () => told++;
        QvPuzzleUIEffect.DeactiveActiveListAll();
        // The second hiding of the same effect. If it entered the pool twice, the two creations
        // below would both receive it.
        first.SetActive(false);

        _factory.CreateBlockMatchEffect(Here);
        Assert.Same(first, Last);
        _factory.CreateBlockMatchEffect(There);
        Assert.NotSame(first, Last);
        Step(60);
        // The reused effect has ended once more by now, so the count also shows that OnHide is not
        // carried over into the next use.
        Assert.Equal(1, told);
    }

    [Fact]
    public void What_is_missing_is_skipped_and_makes_nobody_wait()
    {
        Assert.False(_factory.CreateChangeSpecialBlockMoveToTarget(QvPuzzleChunkType.Witch, Here, There, BlockType.Red));
        LayoutLibrary.Open("");
        // Factory and cache are both released, so that nothing built from the earlier layouts can
        // still be handed out.
        _factory.Release();
        QvPuzzleUIEffectCache.Release();
        _factory.Initialize(null, _layer.Transform, _layer.Transform, _layer.Transform, null);

        // ShowAll joins its calls with & instead of &&, so each effect is tried even after the
        // first one has failed.
        Assert.False(ShowAll());
        Assert.Equal(0, _factory.CreateStoneBlockDestroyEffect(Here));
        Assert.Equal(0, _factory.CreateChangeSpecialBlockDone(QvPuzzleChunkType.Normal, Here));
        Assert.Equal(0, QvPuzzleUIEffect.ActiveCount);
        // The stone effect has been asked for twice, in ShowAll and directly, yet a single warning
        // may name it.
        Assert.Single(Warnings, static line => line.Contains("StoneBlockHpDecrease", StringComparison.Ordinal));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Effects_that_went_down_with_a_board_are_not_used_again()
    {
        _factory.CreateBlockMatchEffect(Here);
        Step(60);
        _factory.CreateBigBoom(Here);
        // The match effect is back in the pool and the boom is still in the layer, so this
        // destroys one idle and one active effect behind the cache's back.
        _pool.DestroyChildren();
        _layer.DestroyChildren();
        QvPuzzleUIEffect.DeactiveActiveListAll();
        Assert.True(_factory.CreateBlockMatchEffect(Here));
        // Just the new effect counts; the destroyed boom must have left the active count as well.
        Assert.Equal((1, 1), (QvPuzzleUIEffect.ActiveCount, _layer.ChildCount));
    }

    [Fact]
    public void A_crumbling_block_throws_six_to_ten_crumbs_of_its_own_colour()
    {
        for (var color = BlockType.Red; color <= BlockType.Blue; color++)
        {
            _factory.CreateBlockDestroyEffect(Here, color);
            Step(1);
            var crumbs = Last.GameObject.Find("_crumbs")!.Get<Particles>()!;
            Assert.InRange(crumbs.Live.Length, 6, 10);
            Assert.All(crumbs.Sprites, sprite => Assert.Contains($"_{color}_", sprite!.Name, StringComparison.OrdinalIgnoreCase));
            // Lets the effect end before the next colour, so that Last and its crumbs belong to
            // one colour only.
            Step(60);
        }
    }

    [Fact]
    public void Stripes_that_a_hero_sweeps_show_nothing()
    {
        // Showing nothing on purpose still returns true, unlike a missing effect, which returns
        // false.
        Assert.True(_factory.CreateBlockStripeEffect(BlockType.Red, BlockTypeExt.VenakaVertical, Here, true));
        Assert.Equal(0, QvPuzzleUIEffect.ActiveCount);
    }

    [Fact]
    public void A_bolt_reaches_from_the_gem_to_its_block()
    {
        _factory.CreateBlockCandyLightning(There, Here);
        Step(5);
        var line = Last.GameObject.GetInChildren<Polyline>()!;
        // The points are local to the line, so they are converted before comparing. The line
        // starts at the second argument and ends at the first.
        AssertNear(Here, line.Transform.ToWorld(line.Points[0]));
        AssertNear(There, line.Transform.ToWorld(line.Points[^1]));
    }

    [Theory]
    [InlineData(9, 50, -450)] // half the way up from below the screen
    [InlineData(27, -50, -125)]
    [InlineData(39, -150, -50)]
    public void The_paw_comes_up_to_the_block_and_pushes_it(int frames, float x, float y)
    {
        // Frame 27 falls halfway through the push: x is (50 - 150) / 2 = -50 and y is (-200 - 50)
        // / 2 = -125. By frame 39 the paw has arrived at There.
        _factory.CreateBlockSwapMove(Here, There, 0.3f, isCatHand: true);
        Step(frames);
        AssertNear(new Vector2(x, y), Last.Transform.Position);
    }

    [Fact]
    public void Every_skill_flies_to_its_block_and_leaves_nothing_behind()
    {
        // Skill effects do not pass through the pool, so its count must stay the same while the
        // layer empties.
        int pooled = _pool.ChildCount;
        for (var chunk = QvPuzzleChunkType.Normal; chunk < QvPuzzleChunkType.Max; chunk++)
        {
            // A chunk has to be added before its effects can be created; without that the move
            // returns false.
            _factory.AddChunks([chunk]);
            Assert.True(_factory.CreateChangeSpecialBlockMoveToTarget(chunk, Here, There, BlockType.Blue));
            Step(13);
            AssertNear(There, Last.GameObject.Find("_trToMove")!.Transform.Position);
            Assert.True(_factory.CreateChangeSpecialBlockDone(chunk, There) > 0);
            // These two are copied straight into the layer, without a Create method, and must
            // remove themselves within the 70 frames too.
            _factory.GetFxChunk(chunk)!.Execute!.Copy(_layer);
            _factory.GetFxChunk(chunk)!.DestroyDone!.Copy(_layer);
            Step(70);
            Assert.Equal((0, pooled), (_layer.ChildCount, _pool.ChildCount));
        }
    }

    [Fact]
    public void In_a_foreign_layer_an_effect_still_lies_at_the_depth_of_the_board()
    {
        var depth = new GameObject("board").Add<QvUIPuzzleDepth>();
        depth.StandDepth = 600;
        _layer.Add<Canvas>().SortingOrder = 601;
        _factory.Initialize(null, _layer.Transform, _layer.Transform, _layer.Transform, null, depth);
        _factory.CreateBlockMatchEffect(Here);
        Assert.Null(Last.Get<Canvas>());
        _factory.CreateBigBoom(Here);
        // Counted from the board's 600, not from the layer's 601, which would give 611.
        Assert.Equal(610, Last.Get<Canvas>()!.SortingOrder);
    }

    [Theory]
    [InlineData("type='front' queueOffset='2'", 313)]
    [InlineData("type='back'", 309)]
    [InlineData("type='same'", 310)]
    public void An_effect_follows_the_depth_of_its_graphic_and_hides_with_it(string attributes, int order)
    {
        // The order starts at 300 and is raised to 310 after two frames, so the expected numbers
        // prove that later changes are followed. In front with an offset of 2 gives 310 + 1 + 2 =
        // 313, behind gives 309.
        var card = LayoutLibrary.Read($"<Image sortingOrder='300'><QvEffectRenderQueue {attributes} /></Image>").Create<Image>();
        Step(2);
        card.Get<Canvas>()!.SortingOrder = 310;
        Step(2);
        var own = card.GameObject.Child(0).Get<Canvas>()!;
        Assert.Equal((order, true), (own.SortingOrder, own.Enabled));
        card.Enabled = false;
        Step(1);
        Assert.False(own.Enabled);
    }

    private static void AssertNear(Vector2 expected, Vector2 found) => Assert.True(Vector2.Distance(expected, found) < 0.1f, $"{found} is not {expected}.");

    /// <summary>Whether all of them could be shown.</summary>
    private bool ShowAll() =>
        _factory.CreateBlockMatchEffect(Here)
        & _factory.CreateBlockDestroyEffect(Here, BlockType.Red)
        & _factory.CreateBlockMakeSpecialBlock(Here, BlockTypeExt.ColorGem)
        & _factory.CreateBlockMakeSpecialBlockCell(Here)
        & _factory.CreateBlockSwapMove(Here, There, 0.16f, isCatHand: false)
        & _factory.CreateBlockSwapMove(Here, There, 0.3f, isCatHand: true)
        & _factory.CreateBlockStripeEffect(BlockType.Red, BlockTypeExt.Vertical, Here, isYEffect: true)
        & _factory.CreateBlockStripeBombEffectNew(Here, BlockType.Red, Sprite.White, Sprite.White, isHorizontal: false)
        & _factory.CreateBigBoom(Here)
        & _factory.CreateExtendBoom(Here)
        & _factory.CreateGimmickCrossBoom(Here)
        & _factory.CreateBlockCandyLightningSphere(BlockType.Red, BlockTypeExt.Missile, Here, 0.5f)
        & _factory.CreateBlockCandyLightning(There, Here)
        & _factory.CreateBlockCandyLightningHit(There, useLoop: false, 1)
        & _factory.CreateBlockMergeCompleteEffect(There, Here, false, true, BlockType.Red, BlockTypeExt.Missile, BlockType.Blue, BlockTypeExt.ColorGem)
        & _factory.CreateShuffle(Here)
        & _factory.CreateSwampBlockEffect(Here, There)
        & _factory.CreateSwampHitEffect(Here)
        & _factory.CreateOakBlockChangeBlockEffect(Here) == 0.15f
        & _factory.CreateBoxBlockDestroyEffect(Here) == 0.15f
        & _factory.CreateStoneBlockDestroyEffect(Here) == 0.15f
        & _factory.CreateChainBrokeEffect(Here) == 0.15f
        & _factory.CreateSpiderBrokeEffect(Here) == 0.15f;
}
