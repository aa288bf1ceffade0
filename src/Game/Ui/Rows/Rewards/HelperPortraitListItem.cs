using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using HelperRow = QvMetaTable.Tables.HelperData;

namespace Game.Ui.Rows.Rewards;

/// <summary>A helper's portrait.</summary>
public sealed class HelperPortraitListItem : ListItem<HelperPortraitListItem.HelperPortraitListItemData>
{
    [Bind] private Image _imgIcon;
    [Bind] private Image _imgFrame;
    [Bind] private UIStarGrade? _starGrade;

    public void SetActive(bool active) => GameObject.SetActive(active);

    protected override void Show(HelperPortraitListItemData data)
    {
        SetActive(data.HelperData != null);
        if (data.HelperData is not { } helper) return;
        _imgIcon.Sprite = AtlasService.GetHelperIcon(helper.ResourceId);
        _imgFrame.Sprite = AtlasService.GetHelperFrame(helper.BirthGrade);
        if (_starGrade != null) _starGrade.SetStarGrade((int)helper.BirthGrade, false, 0);
        SetUIEffectModeInGroup(data.IsAcquiredHelper ? UIEffectMode.None : UIEffectMode.GrayScale);
    }

    public override void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        base.SetUIEffectModeInGroup(mode);
        if (_starGrade != null) _starGrade.SetUIEffectModeInGroup(mode);
    }

    public sealed class HelperPortraitListItemData : RewardListItem.RewardListItemData
    {
        public HelperPortraitListItemData(int index, HelperRow? helper, bool isAcquired = true)
            : base(index, RewardListItem.RewardType.HelperPortrait, helper?.Id ?? 0, 0, null) => (HelperData, IsAcquiredHelper) = (helper, isAcquired);

        public HelperPortraitListItemData(int index, int helperId, bool isAcquired = true) : this(index, MetaTableManager.HelperRepository.Get(helperId), isAcquired) { }

        public HelperRow? HelperData { get; }

        public bool IsAcquiredHelper { get; }

        public override string GetName() => LocalText.GetString(HelperData?.StrName);

        public override string GetDesc() => LocalText.GetString(HelperData?.StrDesc);
    }
}
