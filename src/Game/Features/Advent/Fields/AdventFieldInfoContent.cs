/*
 * Gathers what the popup shows about one float and carries the player's choice onward. SetData
 * comes first, because the popup fills nothing while Data is null. OnStartContentAsync then opens
 * the popup and hands it this content, and OnEnter passes the field's Id to the callback kept from
 * SetData.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Advent.Fields;

/// <summary>Who rides a float, what they can do, and what a win brings.</summary>
public sealed class AdventFieldInfoContent : ContentBase
{
    private AdventFieldInfoPopup? _popup;
    private Action<int>? _enter;

    public InfoData? Data { get; private set; }

    /// <param name="clickEnter">Leads on to the troop.</param>
    public void SetData(AdventDifficulty difficulty, AdventFieldData fieldData, Action<int> clickEnter)
    {
        _enter = clickEnter;
        // A field that the table does not know gives reward id 0.
        int rewardId = MetaTableManager.AdventCustomRepository.Get(fieldData.AdventId)?.GetMainClearRewardId(difficulty) ?? 0;
        // Boss ids of 0 or below are dropped, so positions close up: ids 12, 0, 7 give two
        // monsters, and 7 belongs to tab 1, not 2.
        Data = new InfoData(
            fieldData,
            [.. fieldData.StageInfoMainBossIds.Where(static id => id > 0).Select(static id => MetaTableManager.MonsterCustomRepository.Get(id))],
            UIUtils.GetRewardItemDatas(rewardId));
    }

    public override Task OnStartContentAsync() => PopupManager.OpenPopupAsync(PopupId.AdventFieldInfo, popup =>
    {
        _popup = (AdventFieldInfoPopup)popup;
        _popup.OnInitialize(this);
    });

    public override void OnEndContent()
    {
        base.OnEndContent();
        // The popup may never have opened, or the enter button may have closed it already.
        if (_popup != null && _popup.IsOpened) _popup.Close();
    }

    /// <summary>
    /// The index is that of the popup's tab. One beyond the list, as with a float without monsters,
    /// yields a default instead of an exception.
    /// </summary>
    public List<SkillInfoListItem.InfoListItemData> GetSkillDatas(int index) => UIUtils.GetSkillDatas(Data?.MonsterCustomDatas.ElementAtOrDefault(index));

    public void OnEnter()
    {
        if (Data is { } data) _enter?.Invoke(data.FieldData.Id);
    }

    /// <param name="MonsterCustomDatas">The stars of the float. The others are only in the battle.</param>
    public sealed record InfoData(AdventFieldData FieldData, List<MonsterCustomData> MonsterCustomDatas, List<RewardListItem.RewardListItemData> RewardDatas);
}
