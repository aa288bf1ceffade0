using System.Numerics;
using Game.Battle.Skills.Functions.Shapes;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>A hero of the player. The card rises and shines when the hero can use the skill; a tap on it does so.</summary>
public sealed partial class UICardUnit : UIUnitView
{
    private const float ReadyHeight = 12;
    private const float RiseSeconds = 0.15f;

    [Bind] private Transform _inBoundRect;
    [Bind] private Image _charImg;
    [Bind] private Image _ground;
    [Bind] private Image _frameImg;
    [Bind] private Image _classImg;
    [Bind] private Image _imgSymbol;
    [Bind] private Transform _stackTf;
    [Bind] private Transform _useSkillTf;
    [Bind] private GameObject _transFrontSide;
    [Bind] private Transform _transToFlip;
    [Bind] private GameObject _usableSkill;
    [Bind] private Graphic[] _grayScaleOnDead;
    [Bind] private ClipPlayer _hitAnimation;
    [Bind] private GameObject _transChainSkillUseLock;
    [Bind] private UIInvokeEffect _invokeEffect;

    private UICardUnitStatusBar _statusBar = null!;
    private UIUseSkillFx? _uiUseSkillFx;
    private Sprite? _portrait;
    private bool _isReady;

    public override Transform Frame => _frameImg.Transform;

    public override Vector2 BottomPos => Transform.ToWorld(new Vector2(0, -20));

    public override Vector2 InBoundPos => _inBoundRect.ToWorld(
        new Vector2(Chance.Range(_inBoundRect.Rect.X, _inBoundRect.Rect.MaxX), Chance.Range(_inBoundRect.Rect.Y, _inBoundRect.Rect.MaxY)));

    public override Vector2 StackPos => _stackTf.Position;

    public override Vector2 GaugePos => _statusBar.Health.Transform.Position;

    /// <summary>On the bars: higher up they would cover the face.</summary>
    public override Vector2 NumberPos => CenterPos - new Vector2(0, 88);

    public override float FxScale => 0.72f;

    protected override CanvasLayer StackLayer => CanvasLayer.CardUnitFront;

    protected override UIInvokeEffect Notices => _invokeEffect;

    protected override UIAdvGauge Health => _statusBar.Health;

    public void Initialize(long uId, int tableId, bool hasManaSkill, long curHp, long maxHp, bool awaken, int costumeMetaId)
    {
        (UId, TableId, CostumeMetaId) = (uId, tableId, costumeMetaId);
        var hero = Tables.UnitRepository.GetOrThrow(tableId);
        var costume = Tables.UnitCostumeRepository.Get(costumeMetaId)?.CostumeType ?? (awaken ? CostumeType.Awaken : CostumeType.Normal);
        GameObject.Name = Name = LocalText.GetString(awaken ? hero.StrNameAwaken : hero.StrName);
        _portrait = Atlas.GetUnitLargeIcon(hero.ResourceId, ResourceType.Illust, costume, hero.SpecialDayId);
        ShowPortrait(_portrait);
        SetColor(hero.ColorType, hero.BirthGrade);
        _classImg.Sprite = Atlas.GetIngameUnitClassIcon(hero.ClassType);

        _statusBar = LayoutLibrary.Load("UI/Ingame/UICardUnitStatusBar").Create<UICardUnitStatusBar>(Canvases[CanvasLayer.CardUnitStatus].GameObject);
        _statusBar.Initialize(curHp, maxHp, hasManaSkill);
        if (hasManaSkill)
        {
            _uiUseSkillFx = LayoutLibrary.Load("UI/Ingame/UIUseSkillFx").Create<UIUseSkillFx>(Canvases[CanvasLayer.UIValue].GameObject);
            _uiUseSkillFx.Init(hero.ResourceId, costume);
            _uiUseSkillFx.GameObject.SetActive(false);
        }
    }

    public void SetColor(ColorType colorType, BirthGrade birthGrade)
    {
        _frameImg.Sprite = Atlas.GetUnitIngameFrame(colorType, birthGrade);
        _ground.Sprite = Sprites.FindIfAny($"card_{colorType.LowerName()}") ?? Sprites.Find("card_cream");
        _imgSymbol.Enabled = UsesSymbols;
        if (UsesSymbols && colorType is >= ColorType.Red and <= ColorType.Purple) _imgSymbol.Sprite = Atlas.GetUnitFrameAttributeIcon(colorType);
    }

    /// <summary>The marks of the clowns' island. They rise, shake and turn with the card.</summary>
    public UIClownCurseMarks CreateCircusUI() => LayoutLibrary.Load("UI/Ingame/UIClownCurseMarks").Create<UIClownCurseMarks>(_transFrontSide);

    public override void ChangeColor(ColorType toColor) => SetColor(toColor, Tables.UnitRepository.Get(TableId)?.BirthGrade ?? 0);

    public override void ChangeShape(ShapeLook? look) => ShowPortrait(look is null ? _portrait : Atlas.GetCreatureIcon(look.PortraitPath));

    /// <summary>Heroes are painted upright, creatures in a square. The bars hide what is low, so the top of a hat stays outside the frame.</summary>
    private void ShowPortrait(Sprite? portrait)
    {
        const float Above = 0.19f;
        _charImg.Sprite = portrait;
        if (portrait == null) return;
        var place = _charImg.Transform;
        float height = place.SizeDelta.X * portrait.Size.Y / portrait.Size.X;
        (place.SizeDelta, place.AnchoredPosition) = (place.SizeDelta with { Y = height }, new Vector2(0, height * Above));
    }

    public override void InitMp(float pct)
    {
        _statusBar.Mana.Init(pct);
        PossibleUseSkill(pct >= 1);
    }

    public override void SetMp(float pct)
    {
        _statusBar.Mana.SetValue(Math.Clamp(pct, 0, 1));
        PossibleUseSkill(pct >= 1);
    }

    public override void AddMp(float pct) => _statusBar.Mana.AddValue(pct);

    public override void FadeGaugeAlpha(float alpha, float seconds) => _statusBar.GameObject.GetOrAdd<CanvasGroup>().FadeTo(alpha, seconds);

    public override void PossibleUseSkill(bool active)
    {
        // Heroes without a skill have no mana to fill, and some that is on its way may find the hero fallen or in chains.
        bool isReady = active && _uiUseSkillFx != null && !IsDead && !_transChainSkillUseLock.ActiveSelf;
        if (isReady == _isReady) return;
        _isReady = isReady;
        _usableSkill.SetActive(isReady);
        if (isReady && _uiUseSkillFx != null) _ = _uiUseSkillFx.LoadAsync();
        _transToFlip.MoveYTo(isReady ? ReadyHeight : 0, RiseSeconds);
        _statusBar.Lift(isReady ? ReadyHeight : 0, RiseSeconds);
    }

    public override void GrayScaleMana(bool on) => _statusBar.SetGrayMpGauge(on);

    public override void ShowChain(bool on)
    {
        _transChainSkillUseLock.SetActive(on);
        PossibleUseSkill(_statusBar.Mana.Value >= 1);
    }

    /// <summary>The bars lie on another canvas and stay with the card wherever its row puts it.</summary>
    protected override void OnLateFrame()
    {
        if (_statusBar != null) _statusBar.Transform.Position = Transform.Position;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (_statusBar != null) _statusBar.GameObject.Destroy();
        if (_uiUseSkillFx != null) _uiUseSkillFx.GameObject.Destroy();
    }

    protected override UIStatusEffectIcon AddStatusEffectIcon() => _statusBar.CreateStatusEfect();

    [Bind]
    private void OnClick_SkillUseButton()
    {
        if (_uiUseSkillFx != null) GameService.Instance.EventManager.FireEvent(HudEvents.UseSkill, UId, 0);
    }

    [Bind]
    private void ShowTooltip(bool isHeld, Vector2 _)
    {
        if (isHeld) GameService.Instance.EventManager.FireEvent(HudEvents.ShowUnitInfo, UId);
    }
}
