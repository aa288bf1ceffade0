using System.Collections;
using Game.Data;
using Game.Services.Texts;
using QvApiModels.Advent;
using QvEngine.Storage;

namespace Game.Tests.Data;

public sealed class AdventDataTest : DataTest
{
    private static AdventDataManager Advent => Managers.Advent;

    [Fact]
    public void Parades_come_and_go_by_the_clock()
    {
        Receive(Lobby(1, season: 5), Lobby(2, season: 3), Lobby(3, season: 5), Lobby(4, start: Day), Lobby(5, start: Hour), Lobby(6, end: -1));
        Assert.Equal([2, 1, 3], Advent.GetAdventLobbies().Select(lobby => lobby.Id));
        Assert.Equal([5, 4], Advent.GetStartAdventLobbies().Select(lobby => lobby.Id));
        Advent.SetCurrentAdventLobbyToId(1);
        Assert.Equal(1, Advent.CurrentAdventLobbyId);
        Advent.SetAdventLobby(new() { AdventLobby = Lobby(1, season: 5) });
        Advent.SetCurrencyAdventLobbySeasonReward(true);
        Advent.SetAdventLobbyInProgress();
        Assert.True(Advent.GetAdventLobby(1)!.SeasonReward && Advent.CurrentAdventLobby!.SeasonReward);
        Advent.SetFieldData(new AdventFieldResponse { Field = new() { OperationId = -1 } });
        Assert.Equal(1, Advent.CurrentFieldMobLevel);
        Advent.SetCurrentAdventLobbyToId(4);
        Assert.Null(Advent.CurrentAdventLobby);
    }

    [Fact]
    public void Presents_of_any_parade_call_from_outside_and_those_of_one_within_it()
    {
        Receive(Lobby(1), Lobby(2));
        Assert.False(IsMarked());
        Advent.GetAdventLobby(2)!.SeasonReward = true;
        Advent.SetAdventLobbyInProgress();
        Assert.True(IsMarked());
        Advent.SetCurrentAdventLobbyToId(1);
        Advent.SetAdventLobbyInProgress();
        Assert.False(IsMarked());

        static bool IsMarked() => Managers.Badge.GetData(BadgeDataManager.Category.Advent) is BadgeDataManager.AdventData { CanSeasonPointReward: true };
    }

    [Fact]
    public void A_hero_is_free_again_when_the_lock_has_run_out()
    {
        Advent.RaidUsedDecksResponse = new() { HeroLocks = [new() { HeroSlotId = 1, ReleaseAt = Now + Hour }, new() { HeroSlotId = 2, ReleaseAt = Now }, new() { HeroSlotId = 0, ReleaseAt = Now + Hour }] };
        Assert.Equal((true, false, false, false), (Advent.IsRaidLockedHero(1), Advent.IsRaidLockedHero(2), Advent.IsRaidLockedHero(0), Advent.IsRaidLockedHelper(1)));
        Assert.Equal((null, 0L), (Advent.GetRaidLockedHero(2), Advent.RaidLockedEndTimeHero(2)));
    }

    [Theory]
    [InlineData(0, 200, "")]
    [InlineData(5, 0, "")]
    [InlineData(101, 200, "50.50%")]
    public void Most_players_see_their_share_and_not_their_place(long order, long total, string expected)
    {
        Assert.Equal(expected, AdventDataManager.GetStringRank(order, total));
        Assert.Equal(LocalText.GetStringFormat("Advent_Ranking_Rank", 100), AdventDataManager.GetStringRank(100, 200));
    }

    [Fact]
    public void What_was_shown_is_remembered_for_a_season()
    {
        Receive(Lobby(1, season: 5));
        Advent.SetCurrentAdventLobbyToId(1);
        Advent.GetSaveData().FieldCrashFx.Add(3);
        Advent.Save();
        Assert.Equal((1, 0), (ShowGuide(), ShowGuide()));
        Advent.SetCurrentAdventRaidCleared();
        Advent.SetCurrentAdventRaidCleared();
        Assert.Equal("""[{"Item1":1,"Item2":5,"Item3":false}]""", Preferences.GetString($"AdventBossCleared_{PlayerId}"));

        Receive(Lobby(1, season: 5));
        Assert.Equal([3], Advent.GetSaveData().FieldCrashFx);
        Receive(Lobby(1, season: 6));
        Advent.SetCurrentAdventLobbyToId(1);
        Assert.Empty(Advent.GetSaveData().FieldCrashFx);
        Assert.False(Advent.CheckAndPlayAdventRaidClearStory());
        Assert.Equal("[]", Preferences.GetString($"AdventBossCleared_{PlayerId}"));
        Preferences.SetString($"AdventImageGuideOnceInSeason_{PlayerId}", "damaged");
        Assert.Equal(1, ShowGuide());

        static int ShowGuide()
        {
            int shown = 0;
            var routine = Advent.CheckAndPlayImageGuideOnceInSeason(_ => Show(), 1, Advent.CurrentAdventLobby!.SeasonId, "guide");
            while (routine.MoveNext()) shown++;
            return shown;
        }

        static IEnumerator Show()
        {
            yield break;
        }
    }

    private static AdventLobby Lobby(int id, long season = 1, long start = -Hour, long end = 2 * Day) =>
        new() { Id = id, SeasonId = season, SeasonStartAt = season, StartAt = Now + start, EndAt = Now + end };

    private static void Receive(params AdventLobby[] lobbies) => Advent.SetLobbyResponse(new AdventLobbyResponse { Lobbies = [.. lobbies] });
}
