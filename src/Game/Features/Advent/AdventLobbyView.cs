/*
 * Switches the square between its states according to _content.CurPageType. Open picks the music
 * and then calls UpdateView, which can also be called alone when the data changes. UpdateView
 * first turns the parts on or off, then sets the title, starts the countdown where a parade
 * exists, and lets the matching part fill itself. The waiting part has its own clock, which calls
 * _content.UpdateViewData when the next parade is due.
 */
using Game.Lobby.Outside;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Layouts;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Game.Features.Advent;

/// <summary>The parade's square: while it is in town, after its end, and while everybody waits for the next one.</summary>
public sealed class AdventLobbyView : AdventView
{
    [Bind] private AdventLobbyIng _ing;
    [Bind] private AdventLobbyEnd _end;
    [Bind] private AdventLobbyWait _wait;
    [Bind] private GameObject _goRest;
    [Bind] private GameObject _goTime;
    [Bind] private GameObject _goCurrency;
    [Bind] private GameObject _goRank;
    [Bind] private GameObject _goEnter;

    public override void Open()
    {
        base.Open();
        // Reward has no arm of its own, so it shares the tune of Rest.
        SoundManager.Play_BGM(_content.CurPageType switch
        {
            PageType.Lobby => "BGM_Advent_Lobby",

            // The tune of the way here goes on, also after a look into the shop.
            PageType.Wait => OutsidePage.Tune,
            _ => "BGM_Advent_Lobby_Rest",
        });
        UpdateView();
    }

    public override void Close()
    {
        // Drops the clock's callback, so a wait that runs out after closing triggers nothing.
        _wait.StopRoutineTime();
        base.Close();
    }

    public override void UpdateView()
    {
        var type = _content.CurPageType;
        bool hasParade = type is PageType.Lobby or PageType.Reward;
        _ing.GameObject.SetActive(type == PageType.Lobby);
        _end.GameObject.SetActive(type == PageType.Reward);
        _wait.GameObject.SetActive(type == PageType.Wait);
        _goRest.SetActive(type == PageType.Rest);
        _goTime.SetActive(hasParade);
        _goCurrency.SetActive(hasParade);
        // A ranking belongs to a parade.
        _goRank.SetActive(hasParade);
        _goEnter.SetActive(type == PageType.Lobby);
        string boss = LocalText.GetString(DataManager.Advent.CurrentAdventData?.StrMainBossName);
        Title = type switch
        {
            PageType.Lobby => boss,
            PageType.Reward => LocalText.GetStringFormat("Advent_Ranking_Boss_Name_Title", boss),
            _ => LocalText.GetString("Contents_Title_Advent"),
        };
        // The lobby counts to the earlier time at which players must finish, Reward to the end of
        // the state itself.
        if (hasParade) StartRoutineTime(closesEarly: type == PageType.Lobby);
        // Rest needs no call, as switching on its object above is enough.
        if (type == PageType.Lobby) _ing.SetLobbyMode();
        else if (type == PageType.Reward) _end.SetRewardMode();
        else if (type == PageType.Wait) _wait.SetWaitMode(_content.UpdateViewData);
    }

    [Bind]
    private void OnClick_Enter()
    {
        // Once entry has ended, the click does not lead on to the plans.
        if (!AdventContent.CheckEntryEnd()) _content.OnOperationView();
    }
}
