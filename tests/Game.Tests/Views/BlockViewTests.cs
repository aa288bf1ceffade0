using System.Numerics;
using Game.Board.Blocks;
using Game.Board.Views;
using Game.Board.Views.Objects;
using Game.Settings;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;

namespace Game.Tests.Views;

public class BlockViewTests : FreshEngine
{
    private readonly QvUIBlock _view;

    public BlockViewTests()
    {
        _view = QvUIBlock.CreateAndActive();
        _view.SetInfo(1, null);
    }

    [Fact]
    public void Every_look_has_a_layout_that_plays_its_clips_from_the_board_s_one_texture()
    {
        var board = Sprites.Find("item_Red")!.Texture;
        var types = Enum.GetValues<QvUIBlockObjectType>().Distinct()
            .Where(static type => type is > QvUIBlockObjectType.None and < QvUIBlockObjectType.BlockEnd || QvPuzzleUIUtils.IsCoveredType(type)).ToList();
        Assert.NotEmpty(types);
        foreach (var type in types)
        {
            var look = _view.GetBlockObject(type, true)!;
            Assert.Equal(type, look.BlockObjectType);

            var players = new List<ClipPlayer>();
            look.GameObject.GetAllInChildren(players);
            foreach (var player in players)
                foreach (var clip in player.Clips) player.Play(clip.Name);

            var images = new List<Image>();
            look.GameObject.GetAllInChildren(images);
            Assert.DoesNotContain(images, image => image.Sprite is { } sprite && sprite.Texture != board);
        }
    }

    [Fact]
    public void Every_kind_of_block_has_a_picture_of_its_own_and_is_drawn()
    {
        var unseen = new List<string>();
        foreach (var kind in Enum.GetValues<BlockTypeExt>().Where(static kind => BlockKinds.Of(kind).MaxHp > 0))
        {
            var type = BlockFaces.Of(kind).Levels.Length > 0 ? BlockType.Gimmick : BlockType.Red;
            for (int hp = BlockKinds.Of(kind).MaxHp; hp > 0; hp--)
            {
                _view.Show(new BlockLook(type, kind) { CurrHp = hp, GimmickCurrValue01 = 1, DamagedByAroundType = BlockDamagedByAroundType.AnyBlock });
                bool isDrawn = ShownImages(_view.GameObject).Count > 0 || _view.GameObject.GetInChildren<SkeletonGraphic>() != null;
                var icon = QvPuzzleUISpriteUtils.GetBlockIcon(type, kind, hp, BlockDamagedByAroundType.AnyBlock);
                bool isPlain = kind != BlockTypeExt.Normal && icon == QvPuzzleUISpriteUtils.GetBlockIcon(type, BlockTypeExt.Normal);
                if (!isDrawn || icon is null || isPlain) unseen.Add($"{kind} {hp}: see BlockFaces and BoardSprites");
            }
        }

        Assert.Empty(unseen);
    }

    [Fact]
    public void A_cover_lies_over_a_look_that_is_made_after_it()
    {
        var covered = new BlockLook(BlockType.Red, BlockTypeExt.Normal) { BlockCoveredType = BlockCoveredType.Chain, PropCurrHP = 2 };
        _view.Show(covered);
        _view.Show(covered with { BlockTypeExt = BlockTypeExt.Missile });
        Assert.Equal([QvUIBlockObjectType.Missile, QvUIBlockObjectType.Chain], ShownTypes());

        _view.Show(covered with { PropCurrHP = 0 });
        Assert.Equal([QvUIBlockObjectType.Normal], ShownTypes());
    }

    [Theory]
    [InlineData(BlockType.Green, true, 70 / 255f)]
    [InlineData(BlockType.Red, true, 1)]
    [InlineData(BlockType.Gold, false, 1)] // not the dark of the green that the view showed before
    public void Symbols_and_darkness_are_for_the_five_colours(BlockType type, bool hasSymbol, float grey)
    {
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(new SettingBlockData { UseSymbol = true, GreenDarknessRatio = -3 });
        _view.Show(new BlockLook(BlockType.Green, BlockTypeExt.Normal));
        _view.Show(new BlockLook(type, BlockTypeExt.Normal));

        var images = ShownImages(_view.GameObject);
        Assert.Equal(grey, images[0].Color.G, 3);
        Assert.Equal(hasSymbol, images.Exists(static image => image.Sprite!.Name.Contains("_li_attribute_", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_swamp_joins_its_neighbours_and_closes_only_whole_corners()
    {
        _view.Show(new BlockLook(BlockType.Gimmick, BlockTypeExt.Swamp) { CurrHp = 1 });
        _view.GetBlockObject<QvUIBlockObjectSwamp>(QvUIBlockObjectType.Swamp)!.SetNeighborInfo([[1, 1, 1], [1, 0, 0], [1, 0, 0]]);
        Assert.Equal(["_left", "_top", "_leftTop"], ShownImages(_view.GameObject).Select(static image => image.GameObject.Name).Where(static name => name[0] == '_'));
    }

    [Fact]
    public void The_turret_stands_in_its_first_direction_and_turns_the_short_way_to_the_next()
    {
        var look = new BlockLook(BlockType.Gimmick, BlockTypeExt.RotatingCanon) { GimmickCurrValue02 = 3 };
        _view.Show(look);
        var barrel = _view.GetBlockObject<QvUIBlockObjectRotatingCannon>(QvUIBlockObjectType.RotatingCannon)!.ToRotate;
        Assert.Equal(-1, barrel.ToWorld(Vector2.UnitY).X, 3);

        _view.Show(look with { GimmickCurrValue02 = 4 });
        Pass(0.04f);
        Assert.InRange(barrel.Rotation, 1, 89);
        Pass(0.3f);
        Assert.Equal(0, barrel.Rotation, 3);
    }

    [Fact]
    public void A_gun_is_gone_after_its_last_shot_and_whole_again_for_the_next_block()
    {
        var gun = new BlockLook(BlockType.Gimmick, BlockTypeExt.Special_Gatling) { GimmickCurrValue01 = 1 };
        bool ShootsAndStays(BlockLook look)
        {
            _view.Show(look);
            _view.PlayBlockObjectAnimationAll(QvUIBlockAnimationState.GattlingShoot);
            Pass(1);
            return _view.GetBlockObject(QvUIBlockObjectType.Special_Gatling)!.GimmickBlockSpineAnimation!.MainSkeletonAni.GameObject.ActiveSelf;
        }

        Assert.True(ShootsAndStays(gun));
        Assert.False(ShootsAndStays(gun with { GimmickCurrValue01 = 0 }));
        _view.ResetInfo();
        Assert.True(ShootsAndStays(gun));
    }

    [Fact]
    public void A_counter_is_drawn_over_the_neighbours_follows_its_block_and_goes_with_it()
    {
        var root = QvPuzzleUIRoot.Create()!;
        var main = QvUIPuzzleMain.Create()!;
        main.SetParent(root.IngameParent);
        FrameLoop.Step();
        main.InitializeDepth(root.Depth);
        _view.SetDepthControl(root.Depth);
        _view.Show(new BlockLook(BlockType.Red, BlockTypeExt.ColorBerry) { GimmickCurrValue01 = 1 });

        var canvas = root.Depth.BlockCanvas1!;
        var number = canvas.GameObject.GetInChildren<Text>()!;
        Assert.Equal((601, "1", QvUIBlockObjectCounting.ColorTextRed), (canvas.SortingOrder, number.Value, number.Color));

        _view.SetWorldPosition(200, -300);
        FrameLoop.Step();
        Assert.InRange(Vector2.Distance(number.Transform.Position, new Vector2(200, -300)), 0, 49);
        _view.DestroyBlockObjectAll();
        FrameLoop.Step();
        Assert.Equal(0, canvas.GameObject.ChildCount);
    }

    [Fact]
    public void A_block_that_lands_again_while_it_bounces_does_not_jump()
    {
        _view.StartBounce(10);
        for (int i = 0; i < 9; i++)
        {
            FrameLoop.Step();
            _view.UpdateBounce();
        }

        var before = _view.BlockObjectParent.WorldMatrix;
        Assert.InRange(before.Translation.Y, -30, -5);
        _view.StartBounce(1);
        _view.UpdateBounce();
        Assert.Equal(before.Translation.Y, _view.BlockObjectParent.WorldMatrix.Translation.Y, 2);
        Assert.Equal(before.M22, _view.BlockObjectParent.WorldMatrix.M22, 3);
    }

    private static List<Image> ShownImages(GameObject below)
    {
        var images = new List<Image>();
        below.GetAllInChildren(images);
        return images.FindAll(static image => image.IsActiveAndEnabled && image.Sprite is not null);
    }

    private IEnumerable<QvUIBlockObjectType> ShownTypes() =>
        _view.BlockObjectParent.GameObject.Children.ToArray().Where(static child => child.ActiveSelf).Select(static child => child.Get<QvUIBlockObject>()!.BlockObjectType);
}
