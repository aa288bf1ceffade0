using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvEngine.Routines;
using QvMetaTable.Custom;
using static QvCore.Puzzle.QVMessagePack.QVMsgBlockDestroyInfoList;

namespace Game.Battle.Skills.Puzzle;

/// <summary>What the gimmicks of the board do to the fighters when they go or act. A random hero counts as the one who does it.</summary>
internal sealed class GimmickBlocks(IngameStageManager battle)
{
    private const int Directions = 4;
    private const int TowardsEnemies = 0;
    private const int TowardsHeroes = 2;

    public void OnDestroyed(QVMsgBlockDestroyInfoList message)
    {
        foreach (var info in message.BlockDestroyInfos.DistinctBy(static info => info.BlockId))
        {
            if (info.BlockExtType == BlockTypeExt.Supplies && battle.HasSpecialGimmicks && battle.LeftTurn > 0) battle.AddLeftTurn(1);

            // Bombs and clowns whose time is not up go quietly.
            if (info.CurrRemainTurn < 1 || info.BlockExtType is not (BlockTypeExt.ColorBomb or BlockTypeExt.ColorClown))
                battle.RunBlockFx(battle.Show.BlockEnd(info.BlockExtType, info.CoordX, info.CoordY, info.DelayTime));
            if (GetSet(info) is { } set) Act(set, info.DelayTime);
        }
    }

    public void OnExecuted(QVMsgBlockExecute message)
    {
        if (battle.Ended) return;
        switch (message.BlockTypeExt)
        {
            case BlockTypeExt.Magicbook:
                Act("blocks_magicbook_damage_1");
                break;
            case BlockTypeExt.Bible:
                Act("itemblock_bible_1", shot: message);
                break;
            case BlockTypeExt.EnemyCanon:
                Fire(message, "blocks_enemy_cannon_damage_1", (function, target) => battle.TeamManager.GetTargets(function, target));
                break;
            case BlockTypeExt.RotatingCanon when message.Block != null:
                int direction = message.Block.GimmickCurrValue02 % Directions;
                if (direction == TowardsEnemies) FireAround(message, TeamType.Field);
                else if (direction == TowardsHeroes) FireAround(message, TeamType.Card);
                break;
        }
    }

    /// <returns>Null for a block that goes without doing anything.</returns>
    private static string? GetSet(BlockDestroyInfo info) => info.BlockExtType switch
    {
        BlockTypeExt.ColorBerry => info.CurrRemainTurn < 1 ? "skyislandblocks_fruit_damage_1" : "skyislandblocks_fruit_heal_1",
        BlockTypeExt.ColorBomb when info.CurrRemainTurn < 1 => "skyislandblocks_bomb_1",
        BlockTypeExt.Charm => "itemblock_charm_1",
        BlockTypeExt.Poison => "itemblock_poison_1",
        BlockTypeExt.Pumpkin => "itemblock_pumpkin_" + GetColor(info),
        BlockTypeExt.SongPyeon => "itemblock_songpyeon_" + GetColor(info),

        // One that has reached the top has hatched, and strikes as a block.
        BlockTypeExt.Egg when info.DestroyReason != EBlockDestroyReason.ReachedYZero => "blocks_egg_destroyed_heal_1",
        _ => null,
    };

    private static string GetColor(BlockDestroyInfo info) => info.BlockType.LowerName();

    private SkillFunctionCustomData? GetFunction(string set) => battle.Tables.FunctionSetCustomRepository.Get(set).SkillFunctions.FirstOrDefault();

    /// <param name="seconds">When it is seen, from now.</param>
    /// <param name="shot">The block that does it, if one sees it strike.</param>
    private void Act(string set, float seconds = 0, QVMsgBlockExecute? shot = null)
    {
        if (GetFunction(set) is not { } function) return;
        var target = battle.GetTargetInfo(0, 0);
        var hits = IngameUtil.ApplyFunction(target, HitRecord.StageEffect, function);
        if (hits.Count > 0) battle.RunBlockFx(shot != null ? ShowShot(shot, target.Caster, hits) : ShowEffect(function, target.Caster, hits, seconds));
    }

    /// <summary>Hits somebody of a team and those beside him.</summary>
    private void FireAround(QVMsgBlockExecute shot, TeamType teamType)
    {
        var teams = battle.TeamManager;
        if (teams.IsAllDead(teamType)) return;
        Fire(shot, "blocks_rotating_cannon_damage_1", (_, target) =>
        {
            var center = teamType == TeamType.Field ? target.Enemy : teams.GetRandomUnit(teamType);
            return [center, .. teams.GetSidedUnit(center)];
        });
    }

    private void Fire(QVMsgBlockExecute shot, string set, Func<SkillFunctionCustomData, TargetInfo, List<UnitBase>> getTargets)
    {
        if (GetFunction(set) is not { } function) return;
        var target = battle.GetTargetInfo(0, 0);
        var hits = IngameUtil.ApplyFunction(target.Caster, HitRecord.StageEffect, function, getTargets(function, target), ignorePost: true);
        if (hits.Count > 0) battle.RunBlockFx(ShowShot(shot, target.Caster, hits));
    }

    private IEnumerator ShowShot(QVMsgBlockExecute shot, UnitBase caster, List<HitInfo> hits)
    {
        yield return battle.Show.BlockShot(caster, shot, hits);
        battle.RunDeadFx();
    }

    private IEnumerator ShowEffect(SkillFunctionCustomData function, UnitBase caster, List<HitInfo> hits, float seconds)
    {
        if (seconds > 0) yield return Wait.Seconds(seconds);
        yield return battle.Show.Hit(function.GetFxPath(0), hits, caster);
        battle.RunDeadFx();
        var group = new EnumeratorThread(battle);
        foreach (var hit in hits) group.Run(battle.Show.AnotherHit(hit));
        yield return group.Wait();
    }
}
