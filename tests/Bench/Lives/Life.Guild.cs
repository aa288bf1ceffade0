using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Battle.Modes;
using LocalServer.Campaign;
using LocalServer.Guild;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvMetaTable.Defines;

namespace Bench.Lives;

/// <content>His guild: its puzzle once a day, and its raids.</content>
internal sealed partial class Life
{
    private const int SecondsForPuzzle = 40;
    private const int English = 1;

    private int _puzzleDay = -1;

    private void VisitGuild()
    {
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.Guild))) return;
        if (!_server.Look(static player => player.State<GuildSeat>().GuildId != 0))
        {
            var open = _server.Ask(GuildApi.RecommendGuild, English, 10)?.Guilds?.Find(static guild => guild.JoinType == QvApiModels.Guild.Enums.GuildJoinType.AUTO);
            if (open == null || _server.Send(GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = open.GuildId }) == null) return;
        }

        _server.Send(GuildApi.GetGuildLobby, new GuildLobbyRequest { TransactionId = NewId });
        if (_puzzleDay == Today || _secondsLeft < SecondsForPuzzle) return;
        _puzzleDay = Today;
        if (_server.Ask(GuildApi.GetAttendanceSeed) is not { RemainCount: > 0 } day) return;
        PlayPuzzle(day);
        Pass(SecondsForPuzzle);
    }

    /// <summary>With the moves at which the board hints.</summary>
    private void PlayPuzzle(AttendanceSeedResponse day)
    {
        var puzzle = new PuzzlePlayer();
        var settings = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
        settings.FillInitialBoardSpecialMatchPossibleBlokcs = true;
        puzzle.SettingIngame(settings, day.Seed);
        int left = day.RemainCount;
        while (left > 0)
        {
            puzzle.PlayTurn();
            int blocks = new GuildAttendanceSimulator().SimulateAndGetResult(day.Seed, day.RemainCount, puzzle.Steps).DestroyBlocks;
            var log = new InGameVerificationLog { Seed = day.Seed, Steps = [.. puzzle.Steps], BlockDestroyCount = blocks };
            left = _server.Send(GuildApi.MarkAttendanceStep, new AttendanceStepRequest { Log = log })?.RemainCount ?? 0;
        }

        _server.Send(GuildApi.GetAttendanceReward, new AttendanceRewardRequest { TransactionId = NewId });
    }

    private bool FightRaid()
    {
        if (!_server.Look(static player => player.State<GuildSeat>().GuildId != 0) || _server.Ask(GuildApi.GetGuildRaid)?.Raid is not { State: RaidState.Open } raid) return false;
        var troop = Troop();
        var deck = new Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        if (_server.Send(GuildApi.PrepareRaidBattle, new RaidPrepareRequest { RaidBossId = raid.RaidBossId, MonsterId = raid.MonsterId, Deck = deck }) == null) return false;
        long byBlocks = 0, bySkills = 0;
        Fight<GuildRaidStageManager>(troop, (battle, heroes) => battle.Initialize(raid, heroes), battle =>
        {
            long boss = battle.TeamManager.GetUnits(TeamType.Field)[0].UId;
            (byBlocks, bySkills) = (battle.BattleLog.Get(ExtractType.Total, boss, LogValue.TakeNrmDeltaHp), battle.BattleLog.Get(ExtractType.Total, boss, LogValue.TakeSkillDeltaHp));
        }, maxTurns: (int)(SecondsOfRaid / SecondsPerTurn));
        _server.Send(GuildApi.ResultRaidBattle, new RaidResultRequest { RaidBossId = raid.RaidBossId, PuzzleDamage = int.CreateSaturating(byBlocks), SkillDamage = bySkills });
        return true;
    }
}
