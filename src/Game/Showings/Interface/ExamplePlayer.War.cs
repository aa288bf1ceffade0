using Game.Services;
using Game.Shell;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;

namespace Game.Showings.Interface;

/// <content>A war between two guilds, and somebody to duel.</content>
internal static partial class ExamplePlayer
{
    /// <summary>Heroes of all colours.</summary>
    private static readonly int[] Defenders = [1003, 1005, 1012, 1011, 1020, 1009, 1002, 1001, 1024, 1017];

    internal static GuildDuelUser Duelist => new()
    {
        UserId = 2,
        NickName = "Barley22",
        ThumbnailMetaId = 1024,
        FrameMetaId = 5,
        TitleMetaId = 2,
        BattlePower = 9315,
        CostumedHeroes = [.. Enumerable.Range(0, 5).Select(static place => Fighter(0, place, 1))],
    };

    /// <summary>What the server would say of a war.</summary>
    internal static WarBattleFieldResponse FillWar(WarState state, bool isParticipant = true)
    {
        var guild = GameService.Instance.DataManager.Guild;
        long now = Util.GetCurrentTimeStampMilliseconds();
        bool isKnown = state is WarState.Waiting or WarState.DuringWar or WarState.EndWar;
        var home = new WarGuildInfo { GuildId = GuildId, GuildName = "Lantern Lodge", MarkMetaId = RowExamples.MarkId(14), VictoryPoints = 412, AttackCount = 16, AttackMaxCount = 28 };
        var away = new WarGuildInfo { GuildId = 102, GuildName = "MoonlightBakers", MarkMetaId = RowExamples.MarkId(16), VictoryPoints = 388, AttackCount = 19, AttackMaxCount = 28 };
        guild.SetWarResponse(new WarResponse
        {
            WarState = state,
            StartTime = now - (9 * HourMs),
            EndTime = now + (31 * HourMs),
            PlayerWarGuildInfo = isKnown ? home : null,
            OpponentWarGuildInfo = isKnown ? away : null,
            PlayerVictory = true,
            IsParticipant = isParticipant,
        });
        var field = new WarBattleFieldResponse
        {
            EndTime = guild.WarResponse!.EndTime,
            PlayerWarGuildInfo = home,
            OpponentWarGuildInfo = away,
            AttackCount = 1,
            AttackMaxCount = 2,
            PlayerMemberStates = [.. Enumerable.Range(0, 6).Select(static place => Member(Attackers[place], place, place == 1 ? 1 : 0))],
            OpponentMemberStates = [.. new[] { "Crumbsworth", "MissMuffin", "OwlPost", "SugarPaws", "PuddingPete" }.Select(static (name, place) => Member(name, place + 10, place is 0 or 3 ? 2 - (place / 3) : 0))],
            WarVictoryPointsRecords =
            [
                new WarVictoryPointsRecord { IsPlayerGuild = true, VictoryPoints = 24, PlayerMemberName = "Barley22", OpponentMemberName = "MissMuffin" },
                new WarVictoryPointsRecord { VictoryPoints = 11, PlayerMemberName = "Captain Juno", OpponentMemberName = "SugarPaws" },
                new WarVictoryPointsRecord { IsPlayerGuild = true, VictoryPoints = 41, PlayerMemberName = "Marigold", OpponentMemberName = "Crumbsworth" },
            ],
        };
        guild.SetWarBattleFieldResponse(field);
        return field;
    }

    private static WarMemberState Member(string name, int place, int taken) => new()
    {
        UserId = place + 1,
        NickName = name,
        MemberState = place switch { 10 => MemberState.RegenTime, 1 => MemberState.During, 12 => MemberState.Ready, _ => MemberState.None },
        RegenTime = Util.GetCurrentTimeStampMilliseconds() + (HourMs * 2 / 3),
        AttackCount = place % 3,
        DefenceCount = taken + (place % 2),
        EliminateCount = taken,
        ThumbnailMetaId = 1001 + place,
        FrameMetaId = (place % 8) + 1,
        TitleMetaId = (place % 4) + 1,
        Heroes = [.. Enumerable.Range(0, 5).Select(slot => Fighter(place, slot, place == 10 ? 0 : taken > 0 ? slot * 0.25f : 1))],
    };

    private static WarMemberStateUnit Fighter(int place, int slot, float health) => new()
    {
        UnitMetaId = Defenders[((place * 3) + slot) % Defenders.Length],
        Level = 48 - (place % 10 * 3) - slot,
        SkillLevels = [1, 1, 1],
        EquipLevels = [12, 8, 5],
        MaxHp = 100,
        CurrentHp = (long)(100 * health),
    };
}
