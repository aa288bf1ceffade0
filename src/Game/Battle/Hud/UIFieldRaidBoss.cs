using System.Numerics;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Board.Views;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvMetaTable.Repositories.Client;
using QvValues;

namespace Game.Battle.Hud;

/// <summary>The boss of a guild's raid, with the weak point that wanders over him, and the column of the board from which it can be hit.</summary>
public sealed class UIFieldRaidBoss : UIRaidBoss
{
    private const int Rows = FieldRaidBoss.WeakRows;
    private const float Spread = 6;
    private const float FlashSeconds = 0.05f;

    /// <summary>Real seconds from one light to the next, however fast the battle goes: more than three in a second can harm a player.</summary>
    private const double LightGap = 0.4;

    /// <summary>Round this row the light shines up to the boss.</summary>
    private const int LaneRow = 1;

    private GameObject? _weakTarget;
    private GameObject? _weakLine;
    private GameObject? _paralyzedFx;
    private (int X, int Y) _weak;
    private double _litAt = double.NegativeInfinity;

    protected override UnitSpineViewType FigureView => UnitSpineViewType.GuildRaid;

    protected override string Rest => _paralyzedFx != null && Figure.HasAnimation("paralyzed") ? "paralyzed" : base.Rest;

    /// <summary>Missiles find the weak point by themselves. All else goes straight up, to the weak row of its column.</summary>
    public override Vector2 GetBlockHitPos(BlockCategory category, int x)
    {
        if (category is BlockCategory.Missile or BlockCategory.DevilArrow && _weakTarget != null) return _weakTarget.Transform.Position;
        int row = Unit is FieldRaidBoss boss && x >= 0 && x < boss.WeakPts.Count ? boss.WeakPts[x] - 1 : 0;
        return GetWeakPos(x, row) + new Vector2(Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread));
    }

    public override void EnableWeak(int x, int y)
    {
        _weak = (x, y);
        ShowWeak("WeakTarget", "WeakLine");
    }

    public override void LastTurnWeak() => ShowWeak("WeakTarget1Turn", "WeakLine1Turn");

    public override void EnableWeakLane(bool active, bool lastTurn)
    {
        if (_weakLine != null) _weakLine.SetActive(active);
    }

    public override void WeakHit()
    {
        if (_weakTarget != null) Place("Fx/Battle/WeakTargetHit", _weakTarget.Transform.Position, CanvasLayer.FieldUnitAiming);
    }

    public override void Paralyzed(bool enable)
    {
        if (enable == (_paralyzedFx != null)) return;
        if (enable) _paralyzedFx = Place("Fx/Battle/Paralyzed", CenterPos, CanvasLayer.FieldUnitStatus);
        else Remove(ref _paralyzedFx);
        Figure.Play(Rest);
    }

    /// <summary>His next self can be taller: the stars of his paralysis go with him.</summary>
    public override void ChangeMetaId(int metaId)
    {
        base.ChangeMetaId(metaId);
        if (_paralyzedFx != null) _paralyzedFx.Transform.Position = CenterPos;
    }

    /// <summary>He does not flinch: a tremble, and a light. Not every hit of a volley has one.</summary>
    public override void Negative()
    {
        Figure.Transform.Shake(ShakeWidth, ShakeSeconds);
        if (Time.UnscaledNow - _litAt < LightGap) return;
        _litAt = Time.UnscaledNow;
        Figure.SetDark(Color.White, FlashSeconds, fades: true);
    }

    public override System.Collections.IEnumerator PlayLeave()
    {
        Clean();
        return base.PlayLeave();
    }

    public override void Clear()
    {
        base.Clear();
        Clean();
    }

    private static void Remove(ref GameObject? effect)
    {
        if (effect != null) effect.Destroy();
        effect = null;
    }

    private void ShowWeak(string target, string line)
    {
        Remove(ref _weakTarget);
        Remove(ref _weakLine);
        _weakTarget = Place("Fx/Battle/" + target, GetWeakPos(_weak.X, _weak.Y), CanvasLayer.FieldUnitAiming);
        if (GetBoard() is not { } board) return;
        _weakLine = LayoutLibrary.Load("Fx/Battle/" + line).Create(board.GameObject);
        _weakLine.Transform.Position = GetCellPos(_weak.X, LaneRow);
    }

    /// <summary>The board draws it below its blocks.</summary>
    private Transform? GetBoard()
    {
        var view = GameObject.GetInParents<IngameSceneView>();
        var board = view != null ? view.PuzzleUIRoot.GameObject.GetInChildren<QvUIPuzzleMain>() : null;
        return board != null ? board.BelowBlocks : null;
    }

    /// <summary>The point above a column, as far as the boss reaches there. Row 0 is at his head.</summary>
    private Vector2 GetWeakPos(int x, int row)
    {
        var (low, high) = (HitBox.ToWorld(new Vector2(HitBox.Rect.X, HitBox.Rect.Y)), HitBox.ToWorld(new Vector2(HitBox.Rect.MaxX, HitBox.Rect.MaxY)));
        float top = high.Y - ((row + 0.5f) * (high.Y - low.Y) / Rows);
        return new Vector2(Math.Clamp(GetCellPos(x, 0).X, low.X, high.X), top);
    }

    private Vector2 GetCellPos(int x, int y) => Unit?.Battle.Show.GetCellPos(x, y) ?? CenterPos;

    private void Clean()
    {
        Remove(ref _weakTarget);
        Remove(ref _weakLine);
        Remove(ref _paralyzedFx);
    }
}
