using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Guild.Raid;
using QvMetaTable.Tables;

namespace Game.Features.GuildRaids;

/// <summary>A raid with what the tables know of its boss.</summary>
public sealed record GuildRaidData(Raid Raid, GuildRaidBossListData Boss, MonsterData Monster)
{
    public int Level => Raid.RaidBossLevel;

    /// <summary>After the very last level there is no next one to go on to.</summary>
    public int LevelsBeaten => Raid.CurrentHp > 0 ? Level - 1 : Level;

    /// <summary>The part of the boss's health that is left.</summary>
    public float HealthLeft => Raid.MaxHp > 0 ? (float)Raid.CurrentHp / Raid.MaxHp : 0;

    /// <summary>How far the guild's bonus is from its highest.</summary>
    public float BonusShare => Boss.StockMaxValue > 0 ? (float)Raid.AdditiveDamageF2 / Boss.StockMaxValue : 0;

    /// <returns>Null for no raid, and for a boss that this version does not know.</returns>
    public static GuildRaidData? Of(Raid? raid)
    {
        var tables = GameService.Instance.MetaTableManager;
        return raid != null && tables.GuildRaidBossListRepository.Get(raid.RaidBossId) is { } boss
            && tables.GuildRaidBossRepository.GetData(boss.Id, raid.MonsterId) is { } phase && tables.MonsterRepository.Get(phase.MonsterId) is { } monster
            ? new GuildRaidData(raid, boss, monster)
            : null;
    }

    /// <summary>Whether the next raid will be harder or easier, if things stay as they are.</summary>
    public string GetDifficultyExString() =>
        Level < Boss.BeforeDifficultyLevel ? LocalText.GetString(Boss.BeforeDifficultyStringId)
        : Level == Boss.NextDifficultyLevel ? LocalText.GetString(Boss.NextDifficultyStringId)
        : "";
}
