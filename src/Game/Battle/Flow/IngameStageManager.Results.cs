using Game.Battle.Repeat;
using Game.Battle.Results;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvCore.Logics;
using QvCore.Models;

namespace Game.Battle.Flow;

/// <content>What the player is offered after a defeat.</content>
public partial class IngameStageManager
{
    /// <summary>Whether a defeat can be turned, at least as long as the player has tries left. If not, the server hears of it at once.</summary>
    protected virtual bool CanContinue => !Setting.IsOffline && IngameScene != null && Tables.GameModeRepository.Get(Mode) is { CanContinue: true };

    private Price? NextContinue => Tables.GameModeRepository.Get(Mode) is { } mode ? Logics.Prices.GetContinue(mode, _continueCount) : null;

    private void ShowFailPopup(Popup popup)
    {
        var result = (IngameResultPopup)popup;
        result.OnInitialize();
        result.SetFailView(CardHeroes);
        if (NextContinue is { } price) result.AddRetryBtn(price.Amount, ShowRetryPopup);
        else result.RemoveRetryBtn();
        result.AddClose(() => SendResult(isClear: false));
    }

    /// <summary>Asks once more before it costs something. The server hears of the defeat only when the player leaves it at that.</summary>
    private void ShowRetryPopup()
    {
        if (NextContinue is not { } price) return;

        // The next battle of a run would otherwise take away what is about to be paid for.
        Game.RepeatBattleService.Stop(RepeatStop.ByPlayer);
        Game.PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
            "", LocalText.GetString("Common_AddChance_Text"), price.Id, price.Amount, SendContinueNetwork);
    }
}
