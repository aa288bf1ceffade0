using Game.Board.Views;
using Game.Services.Assets;
using QvCore.Puzzle.Maps;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Tests.Views;

public class ResourceTests : FreshEngine
{
    [Fact]
    public void Assets_are_found_by_path_and_type_and_a_missing_one_is_one_line_in_the_log()
    {
        const string Root = @"MatchModule\Prefab\UI\PuzzleUIRoot";
        Assert.NotNull(ResourceManager.LoadResource<GameObject>(Root, ResourceManager.Bundle.matchmodule));
        Assert.NotNull(ResourceManager.Load<QvPuzzleUIRoot>(Root));
        Assert.Equal(9, ResourceManager.Load<PuzzleMapData>("MapData/wide")!.Size.x);
        Assert.NotNull(TextureService.Instance.Get("FX/Stage/spa"));
        Assert.Equal(0, TakeErrors());

        Assert.Null(ResourceManager.Load<QvUIBlock>(Root));
        Assert.Null(ResourceManager.Load<PuzzleMapData>("MapData/nowhere"));
        Assert.Equal(2, TakeErrors());
    }

    [Fact]
    public void A_missing_picture_is_asked_for_once_in_a_scene()
    {
        var pictures = SpriteService.Instance;
        Assert.Equal("bg_heroes_red", pictures.GetHeroesBg(ColorType.Red)!.Name);
        Assert.Null(pictures.GetAdventBg("nothing"));
        Assert.Null(pictures.GetAdventBg("nothing"));
        Assert.Equal(1, TakeErrors());

        pictures.OnSceneChanged();
        Assert.Null(pictures.GetAdventBg("nothing"));
        Assert.Equal(1, TakeErrors());
    }

    [Fact]
    public void Sprites_follow_their_naming_rules_while_their_kind_is_loaded()
    {
        var atlas = AtlasService.Instance;
        Assert.Null(atlas.GetRankMark(1));
        atlas.LoadCommonAtlas();
        atlas.LoadIngameAtlas();
        (Sprite? Found, string? Name)[] cases =
        [
            (atlas.GetRankMark(0), "common_rank_mark_4"),
            (atlas.GetRankMarkBig(4), null),
            (atlas.GetUnitFrame(ColorType.Neutral, BirthGrade.Star6), "unit_frame_neutral_star6"),
            (atlas.GetUnitFrame(ColorType.None, BirthGrade.Star6), "unit_frame_gray"),
            (atlas.GetUnitClass(ClassType.Monster), null),
            (atlas.GetUnitClass2(ClassType.Monster), "unit_class_attack_02"),
            (atlas.GetItemMediumIcon("unheard_of"), "itemicon_mi_na"),
            (atlas.GetPriceLargeIcon(RewardType.Hero, 1), "itemicon_si_na"),
            (atlas.GetItemLargeFrame(ItemGrade.Star2), "itemslot_li_common"),
            (atlas.GetEquipItemSlotBg(15), "equip_slot_unique"),
            (atlas.GetEquipItemSlotBg(16), "equip_slot_epic"),
            (atlas.GetIngameBoostFrame(ItemGrade.Star4), "ingame_helper_boost_slot_rare"),
        ];
        Assert.Equal(cases.Select(static one => one.Name), cases.Select(static one => one.Found?.Name));

        atlas.UnloadIngameAtlas();
        Assert.Null(atlas.GetIngameBoostFrame(ItemGrade.Star4));
    }
}
