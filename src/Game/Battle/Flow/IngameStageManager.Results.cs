using System.Collections;
using Game.Battle.Repeat;
using Game.Battle.Results;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvCore.Logics;
using QvCore.Models;
using QvEngine.Routines;

namespace Game.Battle.Flow;

/// <content>What the player is offered after a defeat.</content>
public partial class IngameStageManager
{
    /// <summary>The share of the blows whose loss is felt. Below it, the heroes' level is not why a battle was lost.</summary>
    private const float FeltLevelGap = 0.1f;

    /// <summary>Whether a defeat can be turned, at least as long as the player has tries left. If not, the server hears of it at once.</summary>
    protected virtual bool CanContinue => !Setting.IsOffline && IngameScene != null && Tables.GameModeRepository.Get(Mode) is { CanContinue: true };

    /// <summary>Whether the heroes' level is a reason for the defeat, which the player is told.</summary>
    protected virtual bool LacksLevel => CorrectLevelGap() >= FeltLevelGap;

    private Price? NextContinue => Tables.GameModeRepository.Get(Mode) is { } mode ? Logics.Prices.GetContinue(mode, _continueCount) : null;

    private void ShowFailPopup(Popup popup)
    {
        var result = (IngameResultPopup)popup;
        result.OnInitialize();
        result.SetFailView(CardHeroes);
        if (NextContinue is { } price) result.AddRetryBtn(price.Amount, ShowRetryPopup);
        else result.RemoveRetryBtn();
        if (LacksLevel) result.ExplainSoftHits();
        result.AddClose(() => SendResult(isClear: false));
    }

    /// <summary>Asks once more before it costs something. The server hears of the defeat only when the player leaves it at that.</summary>
    private void ShowRetryPopup() => StartRoutine(AskForRetry());

    private IEnumerator AskForRetry()
    {
        // The next battle of a run would otherwise take away what is about to be paid for. The run's sum is read first.
        var run = Game.RepeatBattleService;
        if (run.IsRepeatRunning)
        {
            run.Stop(RepeatStop.ByPlayer);
            yield return Wait.Until(() => run.IsToldOf && Game.PopupManager.GetTopPopup() is IngameResultPopup);
        }

        if (NextContinue is not { } price) yield break;
        Game.PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
            "", LocalText.GetString("Common_AddChance_Text"), price.Id, price.Amount, SendContinueNetwork,
            confirm: LocalText.GetString("Ingame_Result_Fight_On"));
    }
}
