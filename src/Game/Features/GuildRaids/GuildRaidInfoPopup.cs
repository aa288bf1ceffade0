/*
 * Shows the boss in detail: its figure on the field, what adds to the bonus against it, and its
 * skills. OnInitialize does all the work once, from the content's Data at that moment. The item
 * ids come as one text from the boss table and are turned into reward cells by GetItemDatas.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>What the boss can do, and what hurts it.</summary>
public sealed class GuildRaidInfoPopup : Popup<GuildRaidContent>
{
    [Bind] private RawImage _imgField;
    [Bind] private SkeletonGraphic _figure;
    [Bind] private Image _imgFloor;
    [Bind] private UIMonsterName _uiMonsterName;
    [Bind] private Image _imgDifficulty;
    [Bind] private GameObject _goDmgProperties;
    [Bind] private GuildRaidBonusView _bonus;
    [Bind] private RewardCells _dmgHelperBattleItems;
    [Bind] private Text _txtBody;
    [Bind] private ListView _skills;

    public override void OnInitialize(IContent content)
    {
        // Has to come first, since _content is read on the next line.
        base.OnInitialize(content);
        var data = _content.Data;
        _imgField.Texture = TextureService.Get($"Background/Stage/{data.Boss.StageBg}");
        GameUtils.SetMonsterSpine(_figure, data.Monster.Id);
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(data.Monster.ColorType);
        _uiMonsterName.SetData(new UIMonsterName.NameData(data.Monster, data.Monster.StrName ?? ""));
        _imgDifficulty.Sprite = AtlasService.GetGuildRaidDifficulty(data.Boss.Difficulty);
        // Hides the whole block on damage for a boss that has no such bonus. GuildRaidBonusView
        // checks the same flag for itself, so calling it below is harmless in either case.
        _goDmgProperties.SetActive(data.Boss.IsStockStrongBlockDmg);
        _bonus.Show(data);
        _txtBody.Value = LocalText.GetString(data.Boss.StockStrongBlockDescBody);
        // The ids are separated by underscores. From "101_x_102" come two cells, for 101 and 102;
        // the part that is no number is dropped, yet 102 keeps its position 2 as index. A null
        // text gives no cells.
        _dmgHelperBattleItems.Show(GetItemDatas(data.Boss.ItemIdArray));

        var skills = UIUtils.GetSkillDatas(MetaTableManager.MonsterCustomRepository.Get(data.Monster.Id));
        // The rows read from this list by index whenever they are drawn, so it must not shrink
        // while the popup is open.
        _skills.Init<SkillInfoListItem>(skills.Count, (row, index) => row.UpdateView(skills[index]));
        _skills.Refill();
    }

    /// <summary>The boosts that feed the bonus. What is no item is left out.</summary>
    private static List<RewardListItem.RewardListItemData> GetItemDatas(string? itemIds) =>
    [
        .. (itemIds ?? "").Split('_', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (text, i) => int.TryParse(text, out int id) ? UIUtils.GetRewardData(TransactionItemType.Item, id, 0, i) : null)
            .OfType<RewardListItem.RewardListItemData>(),
    ];
}
