using System.Numerics;
using Game.Battle.Skills.Functions.Shapes;
using Game.Services.Assets;
using Game.Shell;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Somebody who stands on the field: a figure on a ring in the colour of its element, and a bar below its feet.</summary>
public abstract partial class UIFieldUnit : UIUnitView
{
    private const int Rows = 5;
    private const int OrderPerRow = 10;
    private const float MostFxScale = 1.6f;
    private const float UsualReach = 240;

    /// <summary>Above the head of the largest.</summary>
    private const float HeadRoom = 110;
    private const string BarPath = "UI/Ingame/UIFieldUnitStatusBar";
    private const string BossBarPath = "UI/Ingame/UIFieldBossStatusBar";
    private const string RingPath = "Fx/FX_Ingame_UI/FX_Attack_Area/FX_Attack_Area_";

    [Bind] private SkeletonGraphic _figure;

    /// <summary>Lies round the figure, for fingers and blows.</summary>
    [Bind] private Transform _hitBox;

    /// <summary>As wide as the unit's columns. What flies up from the board finds its target without it.</summary>
    [Bind] private Transform _collider;
    [Bind] private CanvasGroup _canvasGroup;

    private UIFieldUnitStatusBar _statusBar = null!;
    private GameObject? _ring;
    private FieldUnitSize _size;
    private Vector2 _figureScale;

    /// <summary>How much of its size the unit keeps.</summary>
    private float _fit = 1;

    /// <summary>Of the unit's own figure on the screen.</summary>
    private float _height;

    /// <summary>Open to touches when the battle says so.</summary>
    [Bind] private Canvas _raycaster;

    public Canvas Raycaster => _raycaster;

    public override Transform Frame => _hitBox;

    public override Vector2 CenterPos => _hitBox.Position;

    public override Vector2 BottomPos => Transform.ToWorld(new Vector2(0, 20));

    public override Vector2 InBoundPos =>
        _hitBox.ToWorld(new Vector2(Chance.Range(_hitBox.Rect.X, _hitBox.Rect.MaxX), Chance.Range(_hitBox.Rect.Y, _hitBox.Rect.MaxY)));

    public override Vector2 StackPos => _statusBar.StackPos.Position;

    public override Vector2 GaugePos => _statusBar.Transform.Position;

    public override float FxScale => Math.Clamp(_size.Reach / UsualReach, 1, MostFxScale);

    /// <summary>What the figure does now.</summary>
    public TrackEntry? Movement => _figure.Current();

    protected SkeletonGraphic Figure => _figure;

    protected Transform HitBox => _hitBox;

    protected override CanvasLayer StackLayer => CanvasLayer.FieldUnitStatus;

    protected override UIInvokeEffect Notices => _statusBar.Notices;

    protected override UIAdvGauge Health => _statusBar.Health;

    /// <summary>Whether the unit waits unseen until <see cref="UIUnitBase.Spawn"/>.</summary>
    protected virtual bool ComesWithWave => true;

    /// <param name="size">The columns and rows of the field that it takes.</param>
    public void Initialize(long uId, int tableId, ColorType colorType, int turn, bool hasManaSkill, long curHp, long maxHp, Vector2 size, int costumeMetaId)
    {
        (UId, CostumeMetaId) = (uId, costumeMetaId);
        GameObject.Name = $"{uId}";
        _size = FieldUnitSize.Of((int)MathF.Ceiling(size.X));
        _figureScale = _figure.Transform.Scale * _size.Scale;
        _collider.SizeDelta = _collider.SizeDelta with { X = _size.Reach };
        _statusBar = LayoutLibrary.Load(_size.IsBoss ? BossBarPath : BarPath).Create<UIFieldUnitStatusBar>(Canvases[CanvasLayer.FieldUnitStatus].GameObject);
        _statusBar.Transform.Position = Transform.Position;
        _statusBar.Initialize(curHp, maxHp, hasManaSkill, turn, _size.BarWidth);
        ChangeMetaId(tableId);
        ChangeColor(colorType);
        IsDead = curHp < 1;
        _raycaster.TakesTouches = false;
        if (ComesWithWave) Hide();
    }

    /// <summary>Lets something move with a bone of the figure.</summary>
    public void Carry(GameObject carried, string bone)
    {
        var follower = carried.GetOrAdd<BoneFollower>();
        (follower.Figure, follower.Bone) = (_figure, bone);
    }

    /// <summary>Units of the front rows are drawn over those behind. Row 1 is next to the board.</summary>
    public void SetOrder(int row) => _raycaster.SortingOrder = (int)CanvasLayer.FieldUnit + ((Rows + 1 - Math.Clamp(row, 1, Rows)) * OrderPerRow);

    public override void ChangeMetaId(int metaId)
    {
        TableId = metaId;
        ShowFigure();
    }

    public override void ChangeColor(ColorType toColor)
    {
        bool isShown = _ring == null || _ring.ActiveSelf;
        if (_ring != null) _ring.Destroy();
        bool hasColor = toColor is >= ColorType.Red and <= ColorType.Purple;
        _ring = LayoutLibrary.Load(RingPath + (hasColor ? toColor.ToString() : "Gray")).Create(Canvases[CanvasLayer.FieldUnitBack].GameObject);
        _ring.Transform.Position = Transform.Position;
        _ring.Transform.Scale *= _size.Ring * _fit;
        _ring.SetActive(isShown);
        _statusBar.SetSymbol(UsesSymbols && hasColor ? Atlas.GetIngameEnemySymbol(toColor) : null);
    }

    public override void ChangeShape(ShapeLook? look)
    {
        if (look is null)
        {
            ShowFigure();
            return;
        }

        _figure.Data = ResourceManager.LoadResource<SkeletonData>(look.SpinePath, ResourceManager.Bundle.creature);

        // Whoever is hidden in it, it is as high.
        _figure.Transform.Scale = new Vector2(_figure.TryGetBox("box", out var box) && box.Height > 0 ? _height / box.Height : 1);
        FitHitBox();
    }

    public override void InitMp(float pct) => _statusBar.InitMp(pct);

    public override void SetMp(float pct) => _statusBar.SetMp(pct);

    public override void AddMp(float pct) => _statusBar.AddMp(pct);

    public override void SetLeftTurn(int turn) => _statusBar.SetLeftTurn(turn);

    public override void FadeGaugeAlpha(float alpha, float seconds) => _statusBar.FadeAlpha(alpha, seconds);

    public override void PossibleUseSkill(bool active) => _statusBar.PossibleUseSkill(active);

    public override void GrayScaleMana(bool on) => _statusBar.GrayScaleManaGauge(on);

    public override void Clear()
    {
        if (_statusBar != null) _statusBar.GameObject.Destroy();
        if (_ring != null) _ring.Destroy();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Clear();
    }

    protected override UIStatusEffectIcon AddStatusEffectIcon() => _statusBar.AddStatusEffect();

    /// <summary>Puts on the figure of the unit's row, in the size that the figure's own row has for such a battle.</summary>
    protected abstract void SetSpine();

    private void ShowFigure()
    {
        _figure.Transform.Scale = Vector2.One;
        SetSpine();
        _figure.Transform.Scale *= _figureScale;
        if (_size.IsBoss) FitToScreen();
        _fit = _figure.Transform.Scale.Y / _figureScale.Y;
        GameUtils.SetUnitSpineShadow(_figure, false);

        // A wave that breathes in step looks like a machine.
        if (_figure.Current() is { } idle) idle.Time = Chance.Range(0, idle.Length);
        FitHitBox();
        _height = _hitBox.SizeDelta.Y * _figure.Transform.Scale.Y;
    }

    /// <summary>Where a boss would leave the picture he is as large as there is room for him, and his ring with him.</summary>
    private void FitToScreen()
    {
        if (!_figure.TryGetBox("box", out var box)) return;
        var layer = Canvases[CanvasLayer.FieldUnit].Transform;
        var (feet, screen) = (layer.ToLocal(Transform.Position), layer.Rect);
        float height = (screen.MaxY - HeadRoom - feet.Y) / box.MaxY;
        float width = Math.Min(feet.X - screen.X, screen.MaxX - feet.X) / Math.Max(-box.X, box.MaxX);
        _figure.Transform.Scale *= Math.Min(1, Math.Min(height, width) / _figure.Transform.Scale.Y);
    }

    private void FitHitBox()
    {
        if (!_figure.TryGetBox("box", out var box)) return;
        _hitBox.SizeDelta = box.Size;
        _hitBox.LocalPosition = new Vector2(box.X + (box.Width / 2), box.Y + (box.Height / 2));
        Body.LocalPosition = _hitBox.LocalPosition * _figure.Transform.Scale;
        Body.SizeDelta = box.Size * _figure.Transform.Scale / FxScale;
        Body.Scale = new Vector2(FxScale);
    }

    [Bind] private void OnClick() => GameService.Instance.EventManager.FireEvent(HudEvents.SelectTarget, UId);

    [Bind]
    private void ShowTooltip(bool isHeld, Vector2 _)
    {
        if (isHeld) GameService.Instance.EventManager.FireEvent(HudEvents.ShowUnitInfo, UId);
    }
}
