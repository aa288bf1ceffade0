using Game.Data;
using Game.Features.Decks.Modes;
using Game.Services.Texts;
using Game.Ui.Popups;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Decks;

/// <content>The keys at the foot of the page.</content>
public sealed partial class DeckSetupContent
{
    /// <summary>Begins the battle, or says what is missing.</summary>
    public void OnStartBattle()
    {
        // A question can outlive its raid, with which this page closes.
        if (_gameModeProcessor is not { } processor) return;
        bool isReady = processor.IsReadyForBattle(out var fail);
        fail?.Invoke();
        if (isReady && fail == null) OnCheckHelperSelect(StartBattle);
    }

    /// <summary>The same without a question, for battles in a row.</summary>
    public void StartBattle()
    {
        if (_gameModeProcessor is LeagueMode league) league.StartBattle(Math.Max(SelectedUsedDeckIndex, 0), DataManager.League.CurrentOpponent?.Id ?? 0, false);
        else _gameModeProcessor?.StartBattle(ClosePage);
    }

    /// <summary>Another member may fight the same boss just now, and then the player decides.</summary>
    public void OnReqGuildRaidStateAsync() => DataManager.Guild.OnReqGuildRaidStateAsync(OnStartBattle);

    /// <summary>Keeps the troop that defends, and leaves.</summary>
    public void OnUpdateDefenderDeck() => Processor.UpdateDefenderDeck(ClosePage);

    /// <summary>Asks whom the league has matched, or for somebody else.</summary>
    /// <param name="done">Whether there is an opponent.</param>
    public void OnReqLeagueOpponent(bool isNew, Action<bool> done)
    {
        if (_gameModeProcessor is not LeagueMode league) return;
        if (isNew) league.OnReqLeagueMatchMakeAsync(done);
        else league.OnReqGetMatchedInfoAsync(() => done(league.OpponentHeroDeck != null));
    }

    /// <param name="done">Runs each time another field was chosen.</param>
    public void OpenGuildDuelFieldTypePopup(Action done) => PopupManager.OpenPopup(PopupId.GuildDuelFieldType, popup => _ = ((IPopupFor<Action>)popup).ShowAsync(() =>
    {
        _gameModeProcessor?.UpdateStatInfo();
        done();
    }));

    /// <summary>Whoever could take a helper along and does not is asked once, unless they do not want to be today.</summary>
    private void OnCheckHelperSelect(Action done)
    {
        var processor = Processor;
        bool canAsk = DataManager.GameMode.CanUseHelper && !HeroDataManager.IsContentsLock(ContentsType.SelectHelperNotice);
        if (!canAsk || processor.CurrentDeck.HelperId > 0 || processor.IsCheckHelperSelect)
        {
            done();
            return;
        }

        PopupManager.OpenMessageCheckBoxPopup(
            "", LocalText.GetString("Setup_PopUp_Msg_Helper_Use_1"), LocalText.GetString("Setup_PopUp_Msg_Helper_Use_2"),
            LocalText.GetString("Common_Btn_Setup"), LocalText.GetString("Common_Btn_Start"), LocalText.GetString("Common_Dont_Ask_Today"),
            SetUpHelper, done, isChecked => processor.IsCheckHelperSelect = isChecked);
    }

    /// <summary>Back from the choice, the player sees who comes along.</summary>
    private void SetUpHelper()
    {
        SetFunction(SetupType.HelperSetup);
        StartHelperSetup();
    }

    private void ClosePage()
    {
        if (_view != null && _view.IsOpened) _view.Close();
    }
}
