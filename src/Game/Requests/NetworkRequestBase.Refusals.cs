using Game.Services.Texts;
using Game.Shell;
using QvApiModels.ErrorCodes;
using QvSdk;

namespace Game.Requests;

/// <content>What several features do with certain refusals before, or instead of, telling the player.</content>
public abstract partial class NetworkRequestBase
{
    /// <summary>How often a call that must get through is sent again by itself.</summary>
    protected const int BackOffTries = 3;

    /// <summary>For <see cref="Order{T}.Refused"/>: a battle that the server does not know of any more ends without a word.</summary>
    protected static Func<QvApiException, bool> StageError(Action? donStageError) =>
        refusal => When(refusal, QvErrorCode.ECC_INVALID_STAGE_PROCESS, donStageError);

    /// <summary>The same, and every other refusal becomes an answer that is null: a lost battle is over in any case.</summary>
    protected static Func<QvApiException, bool> StageErrorOrNothing<T>(Action? donStageError, Action<T?>? done) where T : class => refusal =>
    {
        if (!When(refusal, QvErrorCode.ECC_INVALID_STAGE_PROCESS, donStageError)) done?.Invoke(null);
        return true;
    };

    /// <summary>Runs the action if this is the refusal, and then nothing is left to say.</summary>
    protected static bool When(QvApiException refusal, int resultCode, Action? action)
    {
        if (refusal.ResultCode != resultCode) return false;
        action?.Invoke();
        return true;
    }

    /// <summary>Runs the action if this is one of the refusals. The player is told in any case.</summary>
    protected static bool RefreshFor(QvApiException refusal, Action? refresh, params ReadOnlySpan<int> resultCodes)
    {
        if (resultCodes.Contains(refusal.ResultCode)) refresh?.Invoke();
        return false;
    }

    /// <summary>Leaves every refusal to the caller.</summary>
    protected static bool Take(QvApiException refusal, Action<QvApiException>? onRefused)
    {
        onRefused?.Invoke(refusal);
        return true;
    }

    /// <summary>The time for this battle has run out, or the server knows nothing of it any more: tells the player and leads out of it.</summary>
    protected static bool LeaveBattleWhen(QvApiException refusal, params ReadOnlySpan<int> resultCodes)
    {
        if (!resultCodes.Contains(refusal.ResultCode)) return false;
        OfferToLeaveBattle(ErrorCodeNames.NameOf(refusal.ResultCode));
        return true;
    }

    protected static void OfferToLeaveBattle(string textKey) => Popups.OpenSystemPopupOnTop(LocalText.GetString(textKey), static () =>
    {
        if (GameService.Instance.SceneController.GetCurScene() is SceneBase scene && scene != null) scene.LeaveForLobby();
    });

    /// <summary>Shows a refusal, and <paramref name="closed"/> hears of it when the player has read it. Nothing is sent again.</summary>
    protected bool TellAndTake(QvApiException refusal, Action<QvApiException>? closed, [System.Runtime.CompilerServices.CallerMemberName] string name = "")
    {
        ExceptionPopup(refusal, name, () => closed?.Invoke(refusal));
        return true;
    }
}
