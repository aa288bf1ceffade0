using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Repositories.Client;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Helpers;

/// <summary>A helper at home: the figure above, what it brings along below.</summary>
public sealed class HelperDetailPage : Page<HelperDetailContent>
{
    private const int SomebodysFigure = 1;

    [Bind] private Text _txtName;
    [Bind] private UIStarGrade _starGrade;
    [Bind] private SkeletonGraphic _sg;
    [Bind] private HelperDetailBattleBonusItem _bonusItem;
    [Bind] private HelperDetailBattleBoostItem[] _boostItems = [];
    [Bind] private Button _btnLeft;
    [Bind] private Button _btnRight;
    [Bind] private Button _btnIllust;
    [Bind] private Button _btnBack;
    [Bind] private Button _btnInventory;
    [Bind] private Button _btnExpedition;

    public override PageId GetId() => PageId.HelperDetail;

    /// <summary>Shows a helper, or somebody else's figure when there is none.</summary>
    public static void ShowFigure(SkeletonGraphic figure, int helperId)
    {
        if (GameUtils.SetSpineHelperId(figure, helperId, HelperSpineViewType.Info) == null) GameUtils.SetHelperSpineViewId(figure, SomebodysFigure, HelperSpineViewType.Info);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateView();
    }

    public void UpdateView()
    {
        if (_content.CurHelperData is not { } helper) return;
        _txtName.Value = LocalText.GetString(helper.HelperData?.StrName);
        _starGrade.SetStarGrade((int)helper.Grade, false, 0);
        ShowFigure(_sg, helper.HelperId);
        _bonusItem.UpdateView(helper.BonusBlock);
        for (int i = 0; i < _boostItems.Length; i++) _boostItems[i].UpdateView(helper.BoostListItemDatas.ElementAtOrDefault(i) is { } boost ? AtHome(boost) : null);
        _btnLeft.GameObject.SetActive(_content.CurIndex > 0);
        _btnRight.GameObject.SetActive(_content.CurIndex < _content.HelperDataCount - 1);
        _btnExpedition.LooksEnabled = !HeroDataManager.IsContentsLock(ContentsType.Expedition);
    }

    protected override void OnStarted()
    {
        _btnLeft.Clicked += () => Move(-1);
        _btnRight.Clicked += () => Move(1);
        _btnIllust.Clicked += () => _content.OnIllust();
        _btnBack.Clicked += () => OnClick_Escape();
        _btnInventory.Clicked += HelperDetailContent.OnRadarInventoryPage;
        _btnExpedition.Clicked += HelperDetailContent.OnRadarExpeditionPage;
    }

    [Bind] private void OnClick_Appraisal() => TellOfDevelopment();

    /// <summary>What a helper would take along from the bag as it is now. Here nothing is missing and nothing can be filled up.</summary>
    private static HelperBattleBoostListItem.HelperBattleBoostListItemData AtHome(HelperBattleBoostListItem.HelperBattleBoostListItemData boost)
    {
        int count = (int)Math.Min(DataManager.Inventory.GetItemAmount(boost.MetaId), boost.MaxCount);
        return new(boost.Index, boost.MetaId, count, boost.MaxCount, isAcquired: true, isEmptyCheck: false);
    }

    private void Move(int steps)
    {
        _content.Move(steps);
        UpdateView();
    }
}
