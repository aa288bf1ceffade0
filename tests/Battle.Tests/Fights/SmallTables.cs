using System.IO.Compression;
using Game.MetaTable;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Battle.Tests.Fights;

/// <summary>
/// Tables in which every colour has a hero and a monster with its number, all with 1000 health, 100 attack and defence, and every kind of function has a
/// row, a set and a status effect with its name or number.
/// </summary>
public sealed class SmallTables : IMetaTableHost, IAsyncLifetime
{
    /// <summary>Status effects by what they do, how they do it and when. Their ids follow in this order from 1 on; 5005 is known to the rules.</summary>
    private static readonly (StatusEffectCategory Category, StatusEffectApplyType ApplyType, StatusEffectApplyTiming Timing, FunctionType Function)[] Effects =
    [
        (StatusEffectCategory.DebuffDot, StatusEffectApplyType.Normal, StatusEffectApplyTiming.Own, FunctionType.DamageNormal),
        (StatusEffectCategory.BuffStat, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.StatPctAtk),
        (StatusEffectCategory.DebuffDamage, StatusEffectApplyType.Countdown, StatusEffectApplyTiming.Own, FunctionType.DamageNormal),
        (StatusEffectCategory.DebuffDot, StatusEffectApplyType.NormalOnce, StatusEffectApplyTiming.Enemy, FunctionType.DamageNormalCasterPctAtk),
        (StatusEffectCategory.BuffTakeDamage, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.Barrier),
        (StatusEffectCategory.Buff, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.SoulConnect),
        (StatusEffectCategory.DebuffCC, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.OffSkillUse),
        (StatusEffectCategory.BuffAbsolute, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.StatPctAtk),
        (StatusEffectCategory.DebuffCC, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.OffAttackTurnCount),
        (StatusEffectCategory.DebuffAbsolute, StatusEffectApplyType.Maintain, StatusEffectApplyTiming.Own, FunctionType.StatPctAtk),
    ];

    /// <summary>With the number of a puzzle function added, the red hero who has it as his skill.</summary>
    public const int PuzzleHero = 1000;

    private static readonly HttpClient Http = new();

    public SmallTables() => Manager = new MetaTableManager(this, Http);

    public MetaTableManager Manager { get; }

    public string PackageFolder { get; } = Directory.CreateTempSubdirectory().FullName;

    public bool IsLocalMetaTable => true;

    public string? ArchiveUrl => null;

    public int CountryCode => 82;

    IPackageStore IMetaTableHost.Store => null!;

    public Task InitializeAsync()
    {
        string[] functions = Enum.GetNames<FunctionType>();
        FunctionType[] puzzles = [.. Enum.GetValues<FunctionType>().Where(static type => IsPuzzle($"{type}"))];
        string[] colors = ["1,Red", "2,Yellow", "3,Green", "4,Blue", "5,Purple", "6,Neutral"];
        byte[] archive = TableArchive.Build(
            Table("unit_stat_data", "Id,MinAtk,MinDef,MinHp,MaxMana,AttackTurn,AccuracyRateF3,CriticalDamageRateF3,LevelupHpRateF3", "1,100,100,1000,100,3,1000,2000,1000"),
            Table("unit_data", "Id,ColorType,StatId,NormalCostumeId,ActiveSkill,ActiveNormal,ActiveDef,Passive1,GetPassive1Lv", [
                .. colors.Select(color => $"{color},1,1,1,1,1,1,20"),
                .. puzzles.Select(type => $"{PuzzleHero + (int)type},Red,1,1,{PuzzleHero + (int)type},1,1,1,20"),
            ]),
            Table("monster_data", "Id,ColorType,StatId,ActiveNormal,ActiveDef", [.. colors.Select(color => $"{color},1,1,1")]),
            Table("unit_get_skill_data", "Id,ActiveSkillLv1Id,PassiveSkillLv1Id", [
                "1,1,1", .. puzzles.Select(type => $"{PuzzleHero + (int)type},{PuzzleHero + (int)type},1"),
            ]),
            Table("active_skill_data", "Id,FunctionSet,Category", [
                "1,DamageNormal,Basic", .. puzzles.Select(type => $"{PuzzleHero + (int)type},{type},Puzzle"),
            ]),
            Table("passive_skill_data", "Id,FunctionSet", "1,Timings", "2,Reaper"),
            Table(
                "unit_formation_data", "Id,Count,Unit1PosX,Unit1PosY,Unit1SizeX,Unit2PosX,Unit2PosY,Unit2SizeX,Unit3PosX,Unit3PosY,Unit3SizeX", "1,5,1,3,4", "2,3,2,3,4,6,3,4,6,5,4"),
            Table("skill_function_data", "Id,FunctionType,FunctionTarget,FunctionTiming,FunctionTimingValue,FunctionConditionType,Value1,Value2,OptionFx2,SE1ID,SE1V1,SE1Turn", [
                .. functions.Select(type => $"{type},{type},{(IsPuzzle(type) ? "Board" : "EnemySelected")},,,,-1,-0.5,stack"),
                .. Enum.GetNames<FunctionTarget>().Select(target => $"To{target},DamageNormal,{target},,,,-1"),
                .. Enumerable.Range(1, Effects.Length).Select(id => $"Effect{id},None,EnemySelected,,,,,,,{id},-10,3"),
                .. Enum.GetNames<FunctionTiming>().Select(timing => $"At{timing},None,OwnSelf,{timing},2"),
                "Last,DamageNormal,EnemyAll,,,CharacterDead,-50,,,4,-0.1,2",
                "Rise,None,OwnSelf,,,CharacterDead,,,,6,0.3,1",
            ]),
            Table("status_effect_function_data", "Id,FunctionType", [.. functions.Select(type => $"{type},{type}")]),
            Table("function_set_data", "Id,Function1,Function2,Function3,Function4,Function5", [
                .. functions.Select(type => $"{type},{type}"),
                "Timings,AtTurnStart,AtWaveStartAndTurnStart,AtWaveStart,AtWaveStartAndPhaseStart,AtBattleStart",
                "Reaper,Last",
            ]),
            Table("status_effect_data", "Id,Category,ApplyType,ApplyTiming,FunctionSet", [
                .. Effects.Select((effect, i) => $"{i + 1},{effect.Category},{effect.ApplyType},{effect.Timing},{effect.Function}"),
            ]),
            Table("guild_raid_boss_data", "Id,RaidBossId,MonsterId,EndLevel,Weak1,Weak2,Weak3,Weak4,Weak5,Weak6,Weak7", "1,1,1,2,1,2,3,4,3,2,1", "2,1,2,1,1,1,1,1,1,1,1"),
            Table("advent_boss_data", "Id,BossGroupId,MonsterId,EndLevel", "1,1,1,2", "2,1,2,1"),
            Table("constant_data", "Id,Value", [.. ConstantKeys.All.Select(key => $"{key},{GetConstant(key)}")]));
        ZipFile.ExtractToDirectory(new MemoryStream(archive), Path.Combine(PackageFolder, "Tables"));
        return Manager.LoadAsyncForOnlyInGame();
    }

    public Task DisposeAsync()
    {
        Directory.Delete(PackageFolder, recursive: true);
        return Task.CompletedTask;
    }

    public void OfferRestart(string message) => Assert.Fail(message);

    private static (string Path, string Csv) Table(string name, string columns, params string[] rows) => ($"{name}.csv", string.Join('\n', [columns, .. rows]));

    private static bool IsPuzzle(string type) => type.StartsWith("Puzzle", StringComparison.Ordinal);

    /// <summary>Simple numbers, each of which shows in the result.</summary>
    private static string GetConstant(string key) => key switch
    {
        ConstantKeys.ConstFactorExponentDmg => "2",
        ConstantKeys.ConstFactorBaseDmg => "10",
        ConstantKeys.ConstFactorMinDmg => "0.5",
        ConstantKeys.ConstFactorDEFDmg => "0.1",
        ConstantKeys.ConstFactorStrongBlockDmg => "1.5",
        ConstantKeys.ConstFactorWeakBlockDmg => "0.5",
        ConstantKeys.ConstFactorNullBlockDmg => "7",
        ConstantKeys.ConstFactorGimmickBlockBigDmg => "2",
        ConstantKeys.ConstFactorGimmickBlockMissileDmg => "3",
        ConstantKeys.ConstFactorFieldTurnManaCharge => "20",
        ConstantKeys.GuildRaidIngameWeakpointParalyzeBlockHitCount => "10",
        ConstantKeys.GuildRaidIngameWeakpointChangeTurn => "3",
        ConstantKeys.ConstFactorFieldBlockHitManaCharge => "10",
        _ => "1",
    };
}
