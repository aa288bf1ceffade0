/*
 * Offers to end an expedition's waiting for currency, at a price that is worked out anew while the
 * popup is open. The content brings the end time and the callback for the confirmation; the shared
 * currency popup shows the offer, and a routine updates the price.
 */
using System.Collections;
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Routines;

namespace Game.Features.Expeditions;

/// <summary>Every minute that one thinks about it makes it cheaper.</summary>
public sealed class ExpeditionSkipWaitingPopup : CommonCurrencyPopup
{
    private const float RefreshSeconds = 60;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var wait = ((ExpeditionSkipWaitingContent)content).Data;
        int price = ExpeditionDataManager.GetImmediateCompletionCost(wait.Time);
        Initialize(
            LocalText.GetString("Expedition_Skip_Waiting_Title"), LocalText.GetStringFormat("Expedition_Skip_Waiting_Body", price), "", LocalText.GetString("Common_Btn_Use"),
            ConsumeType.Currency, ExpeditionContent.ExpeditionCurrencyId, price, wait.DoneConfirm, null);
        StartRoutine(Refresh(wait.Time));
    }

    /// <summary>
    /// Waits before the first update because the opening price has just been worked out; the loop
    /// has no end of its own.
    /// </summary>
    private IEnumerator Refresh(long end)
    {
        while (true)
        {
            yield return Wait.RealSeconds(RefreshSeconds);
            UpdateNeedCurrency(ExpeditionDataManager.GetImmediateCompletionCost(end));
        }
    }
}
