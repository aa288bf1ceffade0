using Game.Data;
using Game.Services;
using Game.Shell;
using QvApiModels.Common;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Features.Decks.Modes;

/// <content>From the troop into the battle.</content>
public abstract partial class GameModeProcessor
{
    public bool HasEmptySlotInCurrentDeck() => CurrentDeck.HeroIds.Contains(0);

    protected static void TellOfMissingHeroes() => GameService.Instance.ToastManager.ShowSystemMsgStringId("Common_DeckSet_NeedComplete");

    protected static void GoIngame() => GameService.Instance.SceneController.OpenScene(SceneId.Ingame);

    /// <summary>The story before a battle stays on the screen until the battle takes its place. When nobody is let in, the player is back at the troop.</summary>
    protected static void LeaveStory() => GameService.Instance.StoryManager.HideStory();

    /// <summary>The battle is paid for, so it opens, whether or not the server tells how much is left for the next one.</summary>
    protected static void GoIngameAndCount()
    {
        Data.Ap.RequestInventoryMonoAp(Data.GameMode.NeedCurrencyId, null);
        GoIngame();
    }

    /// <summary>A troop whose energy can be refilled from the bag counts as ready, but its start key offers that first.</summary>
    protected static bool IsEnoughApCheck(out Action? fail)
    {
        fail = null;
        var (mode, ap) = (Data.GameMode, Data.Ap);
        if (mode.HaveEnoughCost) return true;
        int id = mode.NeedCurrencyId;
        fail = () => ap.OpenApChargingPopup(id, ChargeApOpenType.NotEnough);
        return ap.CanUseItem(id) && ap.HasApItem(id, mode.NeedCurrencyCost);
    }

    /// <summary>The troop as it is now, in the form that the mode's server takes. What the player changes while a story leads to the battle counts for the next one.</summary>
    protected T ToDeck<T>() where T : IDeck, new() => new() { Name = CurrentDeck.Name, HeroIds = [.. CurrentDeck.HeroIds], HelperId = CurrentDeck.HelperId };

    /// <summary>Whether a full troop may go. Nobody else is asked about it before.</summary>
    protected bool IsComplete(out Action? fail)
    {
        bool isComplete = !HasEmptySlotInCurrentDeck();
        fail = isComplete ? null : TellOfMissingHeroes;
        return isComplete;
    }

    /// <summary>Sends the troop, unless it names a hero whom the player does not have, and the report of the battle's start where those are wanted.</summary>
    protected void Prepare(Action send, Action<LogInit> report, int helperId = 0)
    {
        if (!NetworkUtil.CreateApiValidate(CurrentDeck.HeroMetaIds, Data.Hero.GetHeroInventoryUnitMetaId))
        {
            LeaveStory();
            return;
        }

        send();
        if (!GameService.Instance.CDNConfig.InGameLog) return;
        var log = NetworkUtil.CreateLogInit(
            CurrentDeck.HeroMetaIds, helperId, Data.Hero.GetHeroInventoryUnitMetaId, Data.Hero.GetGlobalBuffFateLvIds(), Util.GetCurrentTimeStampMilliseconds());
        if (log is null) return;
        Data.GameMode.InGameLogTraceId = log.LogTraceId ?? "";
        report(log);
    }
}
