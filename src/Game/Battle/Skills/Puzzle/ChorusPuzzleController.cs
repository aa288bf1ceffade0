using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Turns purple blocks into fighters. Those that the cascade leaves fire one after the other, and again at the end of each turn.</summary>
internal abstract class ChorusPuzzleController(PuzzleSkill skill) : FxSetupPuzzleController(skill)
{
    private const float SecondsPerShot = 0.2f;

    private uint[] _changedBlockIds = [];
    private int _shotsToCome;

    public override bool Answer(QVMessagePacket packet)
    {
        if (packet is QVMsgUserInputSuccessSkill { ChangedBlockInfo: { } changed } done && done.EntityID == Skill.EntityId)
            _changedBlockIds = [.. changed.Select(static block => block.GetID())];
        return packet is QVMsgEndMatchBlocks { IsSuccessMatch: false } && DoInstallExecution();
    }

    protected override void OnShot()
    {
        // The board has rested meanwhile. Another match pass gives it back to the player.
        if (_shotsToCome > 0 && --_shotsToCome == 0) Board.MatchBlocks();
    }

    protected override List<HitInfo> Shoot(QVCoordinate cell)
    {
        var battle = Skill.StageManager;
        var info = battle.GetTargetInfo(Skill.Caster.UId, battle.TeamManager.GetRandomUnit(Skill.Caster.OppositeTeamType).UId);
        return
        [
            .. Skill.Caster.ActiveSkill!.Functions.Where(function => function.Data.FunctionType == Skill.Function.Data.FunctionType)
                .SelectMany(function => Apply(function, battle.TeamManager.GetTargets(function, info))),
        ];
    }

    private bool DoInstallExecution()
    {
        foreach (uint id in _changedBlockIds)
        {
            // An id may belong to another block by now.
            if (Board.Board.GetBlockByID(id) is not QV3MBlock block || block.created_entityID != Skill.EntityId) continue;
            if (Board.ForceTurnExecuteBlockByID(id, _shotsToCome * SecondsPerShot)) _shotsToCome++;
        }

        _changedBlockIds = [];
        return _shotsToCome > 0;
    }
}
