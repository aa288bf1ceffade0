using Game.Data;
using Game.Shell;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;
using QvApiModels.League;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using Guild = QvApiModels.Guild;
using LeagueDeck = QvApiModels.League.Deck;
using LeagueType = QvApiModels.League.LeagueType;
using TopHonorDeck = QvApiModels.League.TopHonor.Deck;

namespace Showings;

/// <content>Battles against the heroes of another player.</content>
internal static partial class BattleStage
{
    private const long RivalId = 7;
    private const string RivalName = "Mimosa";

    private static void PrepareGuildWar(GameService game)
    {
        var guild = game.DataManager.Guild;
        guild.SetWarBattleFieldResponse(new WarBattleFieldResponse
        {
            OpponentMemberStates = [new WarMemberState { UserId = RivalId, NickName = RivalName, Heroes = MakeTroop(game, isRival: true).ConvertAll(hero => Defend(game, hero)) }],
        });
        (guild.WarCurrentOpponentUserId, guild.WarCurrentOpponentPowerRank) = (RivalId, 1);
        guild.WarCurrentDeck = new WarAttackerDeckUpdateRequest { Deck = new Guild.Deck { HeroIds = Slots(game) } };
        (guild.WarMyIngamePower, guild.WarOpponentIngamePower) = (GetPower(game, isRival: false), GetPower(game, isRival: true));
        game.DataManager.GameMode.SetGameMode(GameMode.GuildWar);

        // Somebody was here before.
        static WarMemberStateUnit Defend(GameService game, QvApiModels.Hero.HeroInventoryUnitWithCostume hero)
        {
            long health = 3 * GetHeroHp(game, hero);
            return new WarMemberStateUnit
            {
                Id = hero.Id,
                UnitMetaId = hero.UnitMetaId,
                Level = hero.Level,
                SkillLevels = hero.SkillLevels,
                EquipLevels = hero.EquipLevels,
                MaxHp = health,
                CurrentHp = hero.Id % 2 == 0 ? health / 2 : health,
            };
        }
    }

    private static void PrepareGuildDuel(GameService game)
    {
        var guild = game.DataManager.Guild;
        var rival = new GuildDuelUser { UserId = RivalId, NickName = RivalName, CostumedHeroes = MakeTroop(game, isRival: true) };
        guild.SetGuildDuelResponse(new GuildDuelResponse { DuelUsers = [rival] });
        guild.SetSelectGuildDuelUser(rival);
        guild.SetDuelUpdateAttackerDeckResponse(new DuelUpdateDecksResponse { Deck = new Guild.Deck { HeroIds = Slots(game) } });
        (guild.DuelMyIngamePower, guild.DuelOpponentIngamePower) = (GetPower(game, isRival: false), GetPower(game, isRival: true));
        game.DataManager.GameMode.SetGameMode(GameMode.GuildDuel);
    }

    private static void PrepareLeague(GameService game)
    {
        var league = game.DataManager.League;
        league.SetLeagueLobby(new LeagueLobby { LeagueUser = new LeagueUser { LeagueType = LeagueType.BRONZE }, Decks = [new LeagueDeck { HeroIds = Slots(game) }] });
        league.SetCurrentOpponent(new Opponent { UniqueId = RivalId, NickName = RivalName, Deck = new DefenseDeck { CostumedHeroes = MakeTroop(game, isRival: true) } });
        (league.MyIngamePower, league.OpponentIngamePower) = (GetPower(game, isRival: false), GetPower(game, isRival: true));
        game.DataManager.GameMode.SetGameMode(GameMode.LeagueWar);
    }

    private static void PrepareTopHonorLeague(GameService game)
    {
        var honor = game.DataManager.TopHonor;
        honor.SetLeagueResponse(new TopHonorLeagueResponse
        {
            Opponents = [new TopHonorLeagueOpponent { UserId = RivalId, Nickname = RivalName, Heroes = MakeTroop(game, isRival: true) }],
        });
        honor.LeagueCurrentOpponentUserId = RivalId;
        honor.LeagueCurrentDeck = new TopHonorLeagueBattlePrepareRequest { AttackDeck = new TopHonorDeck { HeroIds = Slots(game) } };
        (honor.MyIngamePower, honor.OpponentIngamePower) = (GetPower(game, isRival: false), GetPower(game, isRival: true));
        game.DataManager.GameMode.SetGameMode(GameMode.TopHonorLeague);
    }

    private static void PrepareTopHonorTournament(GameService game)
    {
        var honor = game.DataManager.TopHonor;
        honor.TournamentPrepareRequest = new TournamentPrepareRequest { Deck = new TopHonorDeck { HeroIds = Slots(game) }, DefenceUserId = RivalId, DefenceSlot = 1 };
        honor.TournamentCurrentOpponent = new TournamentOpponentDeck(
            new TournamentParticipant { UserId = RivalId, Nickname = RivalName }, [new TournamentDeck { Slot = 1, CostumedHeroes = MakeTroop(game, isRival: true) }], [], []);
        (honor.MyIngamePower, honor.OpponentIngamePower) = (GetPower(game, isRival: false), GetPower(game, isRival: true));
        game.DataManager.GameMode.SetGameMode(GameMode.TopHonorTournament);
    }

    private static long GetHeroHp(GameService game, QvApiModels.Hero.HeroInventoryUnitWithCostume hero) => Game.Services.Util.TotalStat(
        StatType.Hp, game.MetaTableManager.UnitRepository.GetOrThrow(hero.UnitMetaId).StatId, hero.Level, 0, 0, 0, 0, 0);
}
