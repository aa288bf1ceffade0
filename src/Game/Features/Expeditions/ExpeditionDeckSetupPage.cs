/*
 * Shows one expedition errand and lets the player choose the heroes and helpers for it. Open draws
 * the request, rebuilds the bonus icons, sets up the gauge and ends with a silent
 * UpdateSelect(null); after that, each change of the selection is drawn by UpdateSelect with true
 * or false. Selection and conditions live in the content object, and the page reads them anew at
 * each update. The enter button's look doubles as the gate: UpdateSelect sets it and OnClick_Enter
 * reads it back.
 */
using System.Globalization;
using static Game.Platform.PlatformService;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Expeditions;

/// <summary>Who flies along? The letter on top says what is asked for, the lists below fill the basket.</summary>
public sealed partial class ExpeditionDeckSetupPage : Page<ExpeditionDeckSetupContent>
{
    private const float GaugeSeconds = 0.25f;
    /// <summary>
    /// Conditions past the tenth get no icon, and since UpdateBonusCondition runs over the icons,
    /// they take no part in the count of met conditions either.
    /// </summary>
    private const int MostBonusIcons = 10;

    [Bind] private Image _imgGrade;
    [Bind] private HelperPortraitListItem _helperPortrait;
    [Bind] private Image _imgEareIcon;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtTime;
    [Bind] private Text _txtHeroCount;
    [Bind] private Text _txtHelperCount;
    [Bind] private GameObject _goHelpers;
    [Bind] private GameObject _goHeroCheck;
    [Bind] private GameObject _goHelperCheck;
    [Bind] private UILayoutContainer _bonusIconParent;
    [Bind] private Text _txtConfirmBonusCount;
    [Bind] private ExpeditionCondSatisfactionGauge _gauge;
    [Bind] private Button _btnEnter;
    [Bind] private Button _btnAutoSelect;

    /// <summary>
    /// Position i belongs to condition i of BonusCdnDatas. UpdateBonusCondition passes the same i
    /// to IsBonusConditionCheck, so the order must stay as the loop in Open fills it.
    /// </summary>
    private readonly List<ExpeditionBonusIcon> _bonusIcons = [];

    public override PageId GetId() => PageId.ExpeditionDeckSetup;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        InitializeLists();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateExpeditionRequest();
        // The tab is selected and OnTab(0) is then called by hand, so each opening starts with the
        // first tab, whichever was shown last.
        _tabs.SelectQuietly(0);
        OnTab(0);
        // Layout and list are emptied together. Icons left from an earlier opening would shift the
        // indexes by which conditions are looked up.
        _bonusIconParent.Clear();
        _bonusIcons.Clear();
        foreach (var condition in _content.BonusCdnDatas.Take(MostBonusIcons))
        {
            _bonusIcons.Add(_bonusIconParent.AddElement<ExpeditionBonusIcon>());
            _bonusIcons[^1].UpdateView(condition);
        }

        // Must come before UpdateSelect, which asks the gauge for a score and sets it moving.
        _gauge.SetView(_content.ExpeditionData.BonusConditionCount);
        _btnAutoSelect.LooksEnabled = DataManager.ContentUnlock.IsOpen(ContentsType.ExpeditionAuto);
        UpdateSelect(null);
    }

    public override void Close()
    {
        SendVeskEvent(TS_EventProcessType.end);
        _loopScrollHero.Clear();
        _loopScrollHelper.Clear();
        base.Close();
    }

    /// <summary>Somebody came along or stays at home.</summary>
    /// <param name="isAutoSelect">Null when the page opens: nobody has chosen yet, and no bell rings.</param>
    public void UpdateSelect(bool? isAutoSelect)
    {
        var errand = _content.ExpeditionData;
        Count(_txtHeroCount, _goHeroCheck, _content.SelectHeroCount, errand.RequiredHeroAmount, isAutoSelect != null);
        Count(_txtHelperCount, _goHelperCheck, _content.SelectHelperCount, errand.RequiredHelperAmount, isAutoSelect != null);
        // Both parties must be full. This is the only place that sets the flag, so each change of
        // the selection has to pass through here.
        _btnEnter.LooksEnabled = _content.IsMaxSelectHeroItemCount && _content.IsMaxSelectHelperItemCount;
        UpdateBonusCondition(isAutoSelect);
        // Null and false both leave here. Only the automatic choice makes the two lists redraw
        // their rows.
        if (isAutoSelect != true) return;
        _loopScrollHero.Refresh();
        _loopScrollHelper.Refresh();
    }

    /// <summary>
    /// Writes for example "2/3" and shows the check mark once the count reaches what is required.
    /// With nothing required, "0/0" counts as reached at once.
    /// </summary>
    private static void Count(Text text, GameObject check, int count, int required, bool hasSound)
    {
        text.Value = $"{count}/{required}";
        // The mark still shows the state before this change, so the bell rings only on the step
        // from 2/3 to 3/3 and not again while it stays full. Setting the mark first would silence
        // it for good.
        if (count >= required && !check.ActiveSelf && hasSound) SoundManager.PlayUISound(SoundManager.Btn.Bell);
        check.SetActive(count >= required);
    }

    private void UpdateExpeditionRequest()
    {
        var errand = _content.ExpeditionData;
        // An id above zero means that a helper asks for the errand, and the portrait is shown.
        // Otherwise the icon of the area takes its place, so exactly one of the two is active.
        bool hasClient = errand.ExpeditionClientHelper > 0;
        _helperPortrait.GameObject.SetActive(hasClient);
        _imgEareIcon.GameObject.SetActive(!hasClient);
        if (hasClient) _helperPortrait.UpdateView(new HelperPortraitListItem.HelperPortraitListItemData(0, errand.ExpeditionClientHelper));
        else _imgEareIcon.Sprite = AtlasService.GetExpedition(MetaTableManager.ExpeditionAreaRepository.Get(errand.ExpeditionArea)?.IconResource);
        _imgGrade.Sprite = AtlasService.GetExpedition("expedition_grade_" + errand.ExpeditionGrade.LowerName());
        _goHelpers.SetActive(errand.RequiredHelperAmount > 0);
        _txtTitle.Value = LocalText.GetScriptString(errand.ScriptTitle);
        _txtDesc.Value = LocalText.GetScriptString(errand.ScriptExpeditionDesc);
        _txtTime.Value = UIUtils.GetTimeString(errand.ExpeditionMinute);
    }

    private void UpdateBonusCondition(bool? isAutoSelect)
    {
        if (isAutoSelect == true) SoundManager.PlayUISound(SoundManager.Btn.Bell);
        int met = 0;
        for (int i = 0; i < _bonusIcons.Count; i++)
        {
            bool isMet = _content.IsBonusConditionCheck(i);
            // The second argument is true only for a choice made by hand, not on opening or after
            // the automatic choice.
            _bonusIcons[i].UpdateCheck(isMet, isAutoSelect == false);
            if (isMet) met++;
        }

        // Not awaited: the text below jumps to the final score while the gauge is still moving.
        _ = _gauge.UpdateViewMotion(met, GaugeSeconds);
        _txtConfirmBonusCount.Value = _gauge.ScoreOf(met).ToString(CultureInfo.InvariantCulture);
    }

    private void SendVeskEvent(TS_EventProcessType process) => GameService.Instance.PlatformService.SendVeskEvent(
        TS1_EventType.ts1_subcontent, TS2_EventType.ts2_airship, process, _content.ExpeditionData.ExpeditionGrade.ToString());

    [Bind] private void OnClick_Back() => OnClick_Escape();

    /// <summary>
    /// The button takes clicks even when it looks disabled, so that the player is told why the
    /// party can't leave yet.
    /// </summary>
    [Bind]
    private void OnClick_Enter()
    {
        if (!_btnEnter.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Sys_Msg_Expedition_Not_Satisfied_Condition");
            return;
        }

        SendVeskEvent(TS_EventProcessType.begin);
        _ = _content.OnReqEnter();
    }

    /// <summary>
    /// The choice is handed over as a callback along with its content type, so LooksEnabled has no
    /// say here in whether it runs.
    /// </summary>
    [Bind] private void OnClick_AutoSelect() => DataManager.ContentUnlock.OpenContent(ContentsType.ExpeditionAuto, _content.OnAutoSelect);
}
