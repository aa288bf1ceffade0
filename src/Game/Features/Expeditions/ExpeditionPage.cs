/*
 * Draws the harbour: the expedition slots, the numbers of heroes and helpers at home, and the
 * flight film above them. OnInitialize ties each slot's events to the content, which carries out
 * the requests. UpdateView redraws everything from the content and the data managers, and restarts
 * the countdown that refreshes the slots' times once a second. While the film plays, the back key
 * belongs to it.
 */
using System.Collections;
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Expeditions;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Expeditions;

/// <summary>The balloon harbour with its berths, and how many heroes and helpers are at home.</summary>
public sealed class ExpeditionPage : Page<ExpeditionContent>
{
    private const float OpenSeconds = 0.6f;

    [Bind] private UICurrency _uiCurrency;
    [Bind] private Button _btnHeroIcon;
    [Bind] private Text _txtHeroCount;
    [Bind] private Button _btnHelperIcon;
    [Bind] private Text _txtHelperCount;
    [Bind] private ExpeditionListItem[] _slots = [];
    [Bind] private ExpeditionFlight _flight;

    public override PageId GetId() => PageId.Expedition;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _uiCurrency.SetData(ExpeditionContent.ExpeditionCurrencyId, RewardType.Currency);
        foreach (var slot in _slots) Listen(slot, _content);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Territory");
        UpdateView();
    }

    public void UpdateView()
    {
        // May be called before the page has been given its content; then there is nothing to draw.
        if (_content == null) return;
        Slots.Fill(_slots, _content.ListItemDatas, static (slot, expedition) => slot.UpdateView(expedition));
        // Ends the countdown of the previous update. Without this, each call would leave one more
        // endless routine running beside the new one.
        StopAllRoutines();
        StartRoutine(CountDown());
        // Those away are subtracted from all that are owned: with 12 heroes and 4 on the way, the
        // text reads "8/12".
        var (away, heroes, helpers) = (DataManager.Expedition, DataManager.Hero.GetHeroInventoryUnits().Count, DataManager.Helper.Helpers.Count);
        _txtHeroCount.Value = $"{heroes - away.HeroMetaIds.Count}/{heroes}";
        _txtHelperCount.Value = $"{helpers - away.Helpers.Count}/{helpers}";
    }

    /// <summary>A place opens with something new.</summary>
    public void UpdateSlotAni(int index)
    {
        // An index without a slot is passed over in silence.
        if (index >= 0 && index < _slots.Length) _slots[index].ShowAni(true, OpenSeconds);
    }

    /// <summary>The film of a balloon that leaves or comes home. Completes with its end, however it ends.</summary>
    public Task ShowExpeditionFx(bool isStart, int expeditionId, IReadOnlyList<int> heroes) =>
        _flight.PlayAsync(isStart, MetaTableManager.ExpeditionRepository.Get(expeditionId)?.ExpeditionGrade ?? default, heroes);

    /// <summary>During the film the back key skips it.</summary>
    public override bool OnClick_Escape()
    {
        if (!_flight.IsPlaying) return base.OnClick_Escape();
        _flight.Skip();
        // The key is used up by the skip and must not reach the page's own handling, which the
        // line above leaves out.
        return true;
    }

    protected override void OnStarted()
    {
        _btnHeroIcon.Clicked += () => Explain(_btnHeroIcon, "Contents_Title_Hero");
        _btnHelperIcon.Clicked += () => Explain(_btnHelperIcon, "Contents_Title_Helper");
    }

    /// <summary>
    /// The handlers are assigned and not added, so initializing the page again replaces them
    /// instead of making one click fire twice. The content is passed in, so the lambdas keep hold
    /// of the one given at that time.
    /// </summary>
    private static void Listen(ExpeditionListItem slot, ExpeditionContent content)
    {
        slot.ClickEvent = data => content.OnReqDeckSetup((ExpeditionListItem.ExpeditionListItemData)data);
        // The task is dropped, so the slot doesn't wait for the request to finish.
        slot.ClickEventDone = (index, slotId) => _ = content.OnReqDone(index, slotId, false);
        slot.ClickEventSkipWaiting = content.OnReqSipWaitingPopup;
        slot.ClickEventReset = content.OnResetPopup;
        slot.ClickEventResetDone = (index, slotId) => _ = content.OnReqResetComplete(index, slotId, false);
        slot.ClickEventResetSkipWaiting = content.OnResetSkipWaitingPopup;
        slot.ClickEventGiveUp = content.OnReqGiveUpPopup;
        slot.ClickEventRewardInfo = ExpeditionContent.OnRewardInfoPopup;
    }

    private static void Explain(Button sign, string key)
    {
        TooltipManager.ShowNameTooltip(LocalText.GetString(key), TooltipPivotType.Up);
        TooltipManager.SetPosition(sign.Transform.Position);
    }

    /// <summary>
    /// Never ends by itself; UpdateView stops it through StopAllRoutines. The first pass comes
    /// before the first wait, so the times are right at once.
    /// </summary>
    private IEnumerator CountDown()
    {
        while (true)
        {
            // Hidden slots are left alone, as they show no time.
            foreach (var slot in _slots)
                if (slot.GameObject.ActiveSelf) slot.UpdateTime(null);
            yield return Wait.RealSeconds(1);
        }
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Guide() => ExpeditionContent.OnGuide();

    [Bind] private void OnClick_Heroes() => ExpeditionContent.OnRadarHeroPage();

    [Bind] private void OnClick_Bag() => ExpeditionContent.OnRadarInventoryPage();
}
