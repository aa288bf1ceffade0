using Game.Services.Assets;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;

namespace Game.Features.Leagues;

/// <summary>The moment before a battle of the league: who meets whom.</summary>
public sealed class LeagueMatchingContent : ContentBase
{
    public override void OnStartContent()
    {
        PageManager.OpenPage(PageId.LeagueMatching, page => Fill((LeagueMatchingPage)page));

        // Without the page the battle is begun all the same: it is paid.
        if (PageManager.CurrentPage is not LeagueMatchingPage { IsOpened: true }) OnStartBattle();
    }

    public static void OnStartBattle()
    {
        // The troop that fights now is the first of those that fought, when the player is back.
        DataManager.League.CurrentDeckIndex = 0;
        SceneController.OpenScene(SceneId.Ingame);
    }

    private void Fill(LeagueMatchingPage page)
    {
        var (league, profile) = (DataManager.League, DataManager.User.Profile);
        var heroes = (league.CurrentDeck?.HeroMetaIds ?? []).FindAll(static id => id >= 1);
        league.MyIngamePower = heroes.Sum(DataManager.Hero.GetUnitPower);
        var blue = new LeagueMatchingPage.MatchInfo
        {
            Name = DataManager.User.User?.Nickname ?? "",
            GuildName = DataManager.Guild.GuildAndUser?.GuildName ?? "",
            ChampionCount = league.GetLeagueLobby()?.LeagueUser?.ChampionCount ?? 0,
            BattlePower = league.MyIngamePower,
            ThumbnailMetaId = profile?.Insignia?.ThumbnailMetaId ?? 0,
            FrameMetaId = profile?.Insignia?.FrameMetaId ?? 0,
        };
        if (heroes.Count > 0 && DataManager.Hero.GetHeroInventoryUnitMetaId(GameUtils.PickRandom(heroes)) is { } own)
            (blue.HeroMetaId, blue.CostumeMetaId) = (own.UnitMetaId, own.CostumeMetaId);

        var red = new LeagueMatchingPage.MatchInfo();
        if (league.CurrentOpponent is { } opponent)
        {
            league.OpponentIngamePower = league.GetPower(opponent.UniqueId, opponent.Deck);
            red = new LeagueMatchingPage.MatchInfo
            {
                Name = opponent.NickName ?? "",
                GuildName = opponent.Guild ?? "",
                ChampionCount = (int)opponent.ChampionCount,
                BattlePower = league.OpponentIngamePower,
                ThumbnailMetaId = opponent.ThumbnailMetaId,
                FrameMetaId = opponent.FrameMetaId,
            };
            if (opponent.Deck?.CostumedHeroes is { Count: > 0 } rivals && GameUtils.PickRandom(rivals) is { } rival)
                (red.HeroMetaId, red.CostumeMetaId) = (rival.UnitMetaId, rival.CostumeMetaId);
        }

        page.OnInitialize(this);
        page.UpdateView(league.GetLeagueLobby()?.LeagueUser?.LeagueType ?? default, red, blue);
    }
}
