using Game.Services.Assets;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Events;

/// <summary>What one side of a pass gives at a step: a thing in its slot, or somebody in the clothes that are to be had.</summary>
public sealed class PassRewardSide : ContentViewBase
{
    [Bind] private RewardListItem _rewardItem;
    [Bind] private GameObject _goSpine;
    [Bind] private SkeletonGraphic _spine;
    [Bind] private Button _btnSpineInfo;
    [Bind] private GameObject _goOwned;
    [Bind] private Text _txtSpare;
    [Bind] private GameObject _goComplete;

    private RewardHeroCostumeListItem.ItemData? _clothes;

    public void Show(RewardListItem.RewardListItemData? reward, ItemDisplayType display, bool isDone)
    {
        _clothes = display == ItemDisplayType.SpineSd ? reward as RewardHeroCostumeListItem.ItemData : null;
        RewardCells.Show(_rewardItem, display == ItemDisplayType.Default ? reward : null);
        _goSpine.SetActive(_clothes != null);
        _goComplete.SetActive(isDone && reward != null);

        // Whoever has these clothes already, or nobody to wear them, should know before paying for the pass, or walking that far.
        string? notice = isDone ? null : _clothes?.GetNotice();
        _goOwned.SetActive(notice != null && _clothes?.HasItem(RewardListItem.RewardType.HeroCostume, _clothes.MetaId) == true);
        _txtSpare.Value = notice ?? "";
        if (_clothes != null) GameUtils.SetUnitSpine(_spine, MetaTableManager.UnitCostumeRepository.Get(_clothes.MetaId)?.UnitId ?? 0, ResourceType.SD, _clothes.MetaId);
    }

    protected override void OnStarted() => _btnSpineInfo.Clicked += () => RewardCells.Explain(_clothes);
}
