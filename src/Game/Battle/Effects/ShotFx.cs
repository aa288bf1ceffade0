using System.Collections;
using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Board;
using Game.Board.Effects;
using Game.Board.Views;
using Game.Board.Views.Objects;
using Game.Services;
using Game.Services.Sounds;
using Game.Ui.Widgets;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Battle.Effects;

/// <summary>What blocks fire that somebody has put on the board: balls of cannons, volleys of gatlings, notes of songs, and the moons and pennants of heroes' choirs.</summary>
internal sealed class ShotFx(FxUtils skills, QVClientPuzzleSystem board)
{
    private const string SoundFolder = "Sounds/Ingame/";
    private const int VolleyShots = 6;
    private const float VolleySeconds = 0.0667f;

    /// <summary>After the third shot a gatling draws breath.</summary>
    private const float BreathSeconds = 0.4667f;

    /// <summary>From the middle of a cannon to its muzzle, as a share of its cell.</summary>
    private const float Muzzle = 0.5f;
    private const float FlightSeconds = 0.4f;
    private const float BulletSeconds = 0.12f;

    /// <summary>As long as a token is seen to fly.</summary>
    private const float TokenSeconds = 0.3f;

    public IEnumerator Fire(UnitBase caster, QVMsgBlockExecute shot, IReadOnlyList<HitInfo> hits)
    {
        if (hits.Count == 0) yield break;
        var cell = shot.Block?.GetCoord();
        var from = cell is { } at ? board.GetBlockCoordPos(at.x, at.y) : caster.UI.CenterPos;

        // For the board's own blocks any hero stands in, and his skill has nothing to do with them.
        var looks = shot.createEntityID < 0 ? FindLooks(caster) : [];
        UnitBase[] targets = [.. hits.Select(static hit => hit.Target).Distinct()];
        if (shot.BlockTypeExt is BlockTypeExt.Special_Gatling or BlockTypeExt.Special_EnhancedGatling or BlockTypeExt.Special_SnowGatling)
        {
            for (int i = 0; i < VolleyShots; i++)
            {
                yield return Throw("Bullet", from, targets, BulletSeconds);
                foreach (var target in targets) Burst(looks, target, i);
                if (i + 1 < VolleyShots) yield return Wait.Seconds(i == VolleyShots / 2 - 1 ? BreathSeconds : VolleySeconds);
            }
        }
        else if (shot.BlockTypeExt is BlockTypeExt.Soldier or BlockTypeExt.Witch)
        {
            yield return shot.BlockTypeExt == BlockTypeExt.Soldier
                ? ThrowToken(QvPuzzleChunkType.Marshal, from, targets, "SFX_Ingame_Skill_Arrow_1") : ThrowToken(QvPuzzleChunkType.Witch, from, targets, "SFX_Ingame_Skill_Magic_1");
            foreach (var target in targets) Burst(looks, target);
        }
        else
        {
            bool isSong = shot.BlockTypeExt == BlockTypeExt.Bible;
            var aim = isSong ? null : Aim(shot, ref from, targets[0].UI.CenterPos);
            yield return Throw(isSong ? "Note" : "Ball", from, targets, FlightSeconds);
            if (aim != null) aim.Release();
            foreach (var target in targets) Burst(looks, target);
        }

        yield return skills.Hit(null, hits, new FxCaster(caster));
        foreach (var hit in hits) yield return skills.AnotherHit(hit);
    }

    /// <summary>Turns a cannon towards whom it will hit.</summary>
    /// <param name="from">Its middle, and then its muzzle.</param>
    /// <returns>What swings it back. Null for the one that turns by itself after each shot.</returns>
    private RotationTowardSlerp? Aim(QVMsgBlockExecute shot, ref Vector2 from, Vector2 target)
    {
        if (board.GetUIBlock(shot.BlockId) is not { } block || block == null) return null;
        var middle = from;
        from += Vector2.Normalize(target - from) * board.TileSize.Y * Muzzle;
        if (shot.BlockTypeExt == BlockTypeExt.RotatingCanon)
        {
            if (block.GetBlockObject<QvUIBlockObjectRotatingCannon>(QvUIBlockObjectType.RotatingCannon) is not { } turret || turret == null) return null;
            turret.PlayAttackAnimation();
            turret.GameObject.GetOrAdd<RotationTowardSlerp>().Set(target, turret.ToRotate);
            return null;
        }

        bool isEnemy = shot.BlockTypeExt == BlockTypeExt.EnemyCanon;
        var kind = isEnemy ? QvUIBlockObjectType.EnemyCannon
            : shot.BlockTypeExt == BlockTypeExt.Special_OldCannon ? QvUIBlockObjectType.Special_OldCannon : QvUIBlockObjectType.Special_Cannon;
        if (block.GetBlockObject(kind) is not { } gun || gun == null || gun.GimmickBlockSpineAnimation is not { } animation || animation == null) return null;
        var turning = animation.GameObject.GetOrAdd<RotationTowardSlerp>();

        // That of the enemy points down at rest.
        turning.Set(isEnemy ? (middle * 2) - target : target, animation.MainSkeletonAni);
        return turning;
    }

    /// <summary>The bursts of the shots belong to the skill that has put the block there.</summary>
    private static IReadOnlyList<FxHitData> FindLooks(UnitBase caster)
    {
        foreach (var function in caster.ActiveSkill?.Functions ?? [])
        {
            if (FxUtils.Find(function.GetFxPath(caster.UI.CostumeMetaId), new FxCaster(caster).Part) is not { } effect) continue;
            foreach (var (_, data) in effect.Moments)
                if (data is FxPuzzleData { HitData: { Count: > 0 } looks }) return looks;
        }

        return [];
    }

    /// <param name="shot">Its number in a volley. Where a skill has fewer bursts than shots, the last one stands for the rest.</param>
    private void Burst(IReadOnlyList<FxHitData> looks, UnitBase target, int shot = 0)
    {
        target.UI.Negative();
        var look = looks.Count > 0 ? looks[Math.Min(shot, looks.Count - 1)].FxTemplate : null;
        if (look != null) skills.Fx.Create(look, target.UI.CenterPos, CanvasLayer.Fx, ReqType.New);
        else skills.Fx.Create("Fx/FX_Ingame_UI/FX_Block_Hit/fx_block_hit_normal", target.UI.CenterPos, CanvasLayer.Fx, ReqType.New);
    }

    /// <summary>What a hero's skill throws on the board flies on from its block to each target.</summary>
    private IEnumerator ThrowToken(QvPuzzleChunkType kind, Vector2 from, UnitBase[] targets, string sound)
    {
        if (board.GetFxChunk(kind) is not { } chunk || chunk == null || chunk.Execute is not { } token) yield break;
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, sound);
        foreach (var target in targets)
        {
            if (skills.Fx.Prepare(token, from, CanvasLayer.Fx, ReqType.New) is not { } flying) continue;
            var way = target.UI.CenterPos - from;
            flying.Transform.Rotation = QvPuzzleMath.Heading(way) - 90;
            if (flying.Get<ThrownParticles>() is { } thrown) thrown.SetDistance(way.Length());
            flying.SetActive(true);
        }

        yield return Wait.Seconds(TokenSeconds);
    }

    private IEnumerator Throw(string layout, Vector2 from, UnitBase[] targets, float seconds)
    {
        var group = new EnumeratorThread(targets[0].Battle.Runner);
        var template = LayoutLibrary.Load("Fx/Battle/" + layout).Template;
        foreach (var target in targets)
            if (skills.Fx.Prepare(template, from, CanvasLayer.Fx, ReqType.UnLimit) is { } flying) group.Run(skills.Fx.Fly(flying, target.UI.CenterPos, seconds));
        yield return group.Wait();
    }
}
