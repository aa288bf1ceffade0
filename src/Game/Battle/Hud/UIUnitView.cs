using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <summary>What cards and figures have in common: the icons of their status effects, the notices of what acts, and the counters of their skills.</summary>
public abstract class UIUnitView : UIUnitBase
{
    [Bind] private Transform _body;

    private readonly Dictionary<int, UIStatusEffectIcon> _statusEffects = [];
    private readonly Dictionary<string, UIStack> _stacks = [];
    private UICanvas? _canvases;

    [NotInLayout]
    public long UId { get; protected set; }

    [NotInLayout]
    public string Name { get; protected set; } = "";

    /// <summary>Who uses the skills that this view shows. Without one it shows the movements alone.</summary>
    [NotInLayout]
    public UnitBase? Unit { get; set; }

    public override Transform Body => _body;

    /// <summary>What can be seen and touched of it.</summary>
    public abstract Transform Frame { get; }

    protected static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    protected static AtlasService Atlas => GameService.Instance.AtlasService;

    protected static bool UsesSymbols => GameService.Instance.DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;

    /// <summary>The hero or monster, by its row.</summary>
    protected int TableId { get; set; }

    protected UICanvas Canvases
    {
        get
        {
            if (_canvases == null) _canvases = GameObject.GetInParents<UICanvas>();
            return _canvases != null ? _canvases : throw new InvalidOperationException($"{GameObject} stands outside the battle's canvases.");
        }
    }

    /// <summary>The canvas on which the counters of skills lie.</summary>
    protected abstract CanvasLayer StackLayer { get; }

    protected abstract UIInvokeEffect Notices { get; }

    protected abstract UIAdvGauge Health { get; }

    public override void InitHp(long curHp, long maxHp) => Health.Init(curHp, maxHp);

    public override void SetHp(long curHp, long maxHp, long curSp, long maxSp) => Health.SetValue(curHp, maxHp, curSp, maxSp);

    public override void AddHp(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp) =>
        Health.AddValue(addedHp, curHp, maxHp, addedSp, curSp, maxSp);

    public override void SetToHp(long addedHp, long curHp, long maxHp) => Health.MoveToHp(curHp, maxHp);

    public override void SetSp(float curHpPct, long curSp, long maxSp) => Health.SetSp(curHpPct, curSp, maxSp);

    public override void AddSp(long addedSp, long curSp, long maxSp) => Health.MoveToSp(curSp, maxSp);

    public override void RemoveSp() => Health.RemoveSp();

    public override void ShowStatusEffect(int id, int turn)
    {
        if (!_statusEffects.ContainsKey(id))
        {
            var icon = AddStatusEffectIcon();
            icon.Init(Tables.StatusEffectCustomRepository.Get(id).Data.IconName);
            _statusEffects[id] = icon;
            ShowLocks(id);
        }

        UpdateStatusEffect(id, turn);
        ShowStatusEffectInfo(id);
    }

    public override void UpdateStatusEffect(int id, int turn)
    {
        if (_statusEffects.TryGetValue(id, out var icon)) icon.SetTurn(turn);
    }

    public override void ShowStatusEffectInfo(int id)
    {
        if (id == 0) return;
        var effect = Tables.StatusEffectCustomRepository.Get(id).Data;
        Notices.Push(Atlas.GetStatusIcon(effect.IconName), LocalText.GetString(effect.StrName));
    }

    public override void HoldNotices(float seconds) => Notices.Hold(seconds);

    /// <summary>A notice that a passive skill acts now.</summary>
    public void ShowPassiveInfo(PassiveSkillData skill) => Notices.Push(Atlas.GetUISkillIcon(skill.IconName), LocalText.GetString(skill.StrName));

    public override void RemoveStatusEffect(int id, UnitBase unit)
    {
        if (!_statusEffects.Remove(id, out var icon)) return;
        icon.GameObject.Destroy();
        if (Unit is { } own) own.Battle.Show.CancelStatusEffect(id, own);
        ShowLocks(id);
    }

    public override void ShowStack(string fx, int stack)
    {
        if (!_stacks.TryGetValue(fx, out var counter))
        {
            if (stack == 0) return;
            _stacks[fx] = counter = LayoutLibrary.Load(fx).Create<UIStack>(Canvases[StackLayer].GameObject);
        }

        counter.GameObject.SetActive(stack > 0);
        if (stack == 0) return;
        counter.Transform.Position = StackPos;
        counter.SetStack(stack);
    }

    public override IEnumerator Dead(UnitBase unit)
    {
        yield return base.Dead(unit);
        foreach (int id in _statusEffects.Keys.ToArray()) RemoveStatusEffect(id, unit);
    }

    public override IEnumerator InvokeFunction(SkillFunctionCustomData function, IReadOnlyList<HitInfo> hits)
    {
        if (Unit is not { } unit) yield break;

        // What begins with the battle lasts as long as it does, and is nothing new.
        if (hits.Count > 0 && function.Data.FunctionTiming != FunctionTiming.BattleStart && unit.PassiveSkills.Find(skill => Begins(skill, function)) is { } passive)
            ShowPassiveInfo(passive.Data.Data);

        // Whoever falls while this is seen falls to something else, which has its own time.
        bool hasFelled = hits.Any(static hit => hit.Target.IsHpZero);
        yield return unit.Battle.Show.Hit(function.GetFxPath(CostumeMetaId), hits, unit);
        if (hasFelled) unit.Battle.RunDeadFx();
        var group = new EnumeratorThread(unit.Battle.Runner);
        foreach (var hit in hits) group.Run(unit.Battle.Show.AnotherHit(hit));
        yield return group.Wait();
        UpdatePost(hits);
    }

    protected override void OnDestroyed()
    {
        foreach (var counter in _stacks.Values)
            if (counter != null) counter.GameObject.Destroy();
    }

    protected abstract UIStatusEffectIcon AddStatusEffectIcon();

    /// <summary>Lets the hits of a skill fly, one function after the other.</summary>
    protected IEnumerator ShowHits(IReadOnlyList<FxHits> funcHits)
    {
        if (Unit is not { } unit) yield break;
        yield return unit.Battle.Show.Hit(funcHits, unit);
        foreach (var (_, hits) in funcHits) UpdatePost(hits);
    }

    /// <summary>Blows and cures have moved the bars by their shares. Another full health or mana changes all of a bar, once they have been seen.</summary>
    private static void UpdatePost(IReadOnlyList<HitInfo> hits)
    {
        foreach (var hit in hits)
            if (!hit.Target.IsHpZero && hit.FunctionOutputs.Exists(output => ChangesMaximum(output, hit.Target))) hit.Target.ShowBars();
    }

    private static bool ChangesMaximum(IFunctionBase output, UnitBase unit) => output switch
    {
        FunctionApplyStatusEffect given => unit.IngStatusEffects.GetValueOrDefault(given.ApplyId) is { ChangesMaximum: true },
        IFunctionRemoveSEs { RemovedStatusEffects: var removed } => removed.Any(static effect => effect.ChangesMaximum),
        _ => output is FunctionMaximum,
    };

    /// <summary>Whether the skill acts with this function, or what it has waited for begins with it. Of several at once the first one counts.</summary>
    private static bool Begins(PassiveSkillContainer skill, SkillFunctionCustomData function) =>
        Array.Find(skill.Functions, own => own.Data.FunctionTiming == function.Data.FunctionTiming) == function
        || Array.Exists(skill.Functions, own => own.Links is [var first, ..] && first == function);

    private bool HasLock(params ReadOnlySpan<FunctionType> locks)
    {
        foreach (int id in _statusEffects.Keys)
            if (Locks(id, locks)) return true;
        return false;
    }

    private static bool Locks(int id, ReadOnlySpan<FunctionType> locks)
    {
        foreach (var function in Tables.StatusEffectCustomRepository.Get(id).Functions)
            if (locks.Contains(function.Data.FunctionType)) return true;
        return false;
    }

    /// <summary>An effect has come or gone. What it locks stays locked as long as another one does the same.</summary>
    private void ShowLocks(int id)
    {
        ReadOnlySpan<FunctionType> skill = [FunctionType.OffSkillUseManaCharge, FunctionType.OffSkillUse, FunctionType.PolymorphMonkey];
        ReadOnlySpan<FunctionType> mana =
        [
            FunctionType.OffSkillUseManaCharge, FunctionType.OffManaCharge, FunctionType.PolymorphMonkey,
            FunctionType.CurseDoll, FunctionType.CurseDollPctMaxHp, FunctionType.DreamDoll, FunctionType.DreamDollPctMaxHp,
        ];
        if (Locks(id, skill)) ShowChain(HasLock(skill));
        if (Locks(id, mana)) GrayScaleMana(HasLock(mana));
    }
}
