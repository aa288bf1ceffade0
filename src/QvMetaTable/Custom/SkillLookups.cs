/*
 * Ties the skill tables together by giving each custom repository a factory that turns a row into
 * its object. All factories but that for effects to show pass this instance on, and the objects
 * use it to look up what their rows name. A passive skill thus asks for its function set, the set
 * makes skill functions, and these ask for effects, status effects and linked sets.
 */
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>
/// Skills, boosts and status effects with the functions of which they are made. A function may name a further set of functions,
/// status effects and effects to show, so that all of them are looked up through here.
/// </summary>
public sealed class SkillLookups
{
    /// <summary>
    /// The factories read the other properties through this when they run, so one that ran before
    /// the constructor ended could meet a property that is still null.
    /// </summary>
    public SkillLookups(MetaTableService service, TextCustomRepository<StringData> texts)
    {
        Texts = texts;
        SkillFunctionRepository = service.SkillFunctionRepository;
        ActiveSkillCustomRepository = new(service.ActiveSkillRepository, row => new ActiveSkillCustomData(row, this));
        PassiveSkillCustomRepository = new(service.PassiveSkillRepository, row => new PassiveSkillCustomData(row, this));
        BoostCustomRepository = new(service.BoostRepository, row => new BoostCustomData(row, this));
        StatusEffectCustomRepository = new(service.StatusEffectRepository, row => new StatusEffectCustomData(row, this));
        FunctionSetCustomRepository = new(service.FunctionSetRepository, row => new FunctionSetCustomData(row, this));
        SkillFunctionCustomRepository = new(service.SkillFunctionRepository, row => new SkillFunctionCustomData(row, this));
        StatusEffectFunctionCustomRepository = new(service.StatusEffectFunctionRepository, row => new StatusEffectFunctionCustomData(row, this));
        FunctionFxCustomRepository = new(service.FunctionFxRepository, row => new FunctionFxCustomData(row, service.UnitCostumeRepository));
    }

    public CustomRepository<ActiveSkillData, ActiveSkillCustomData, int> ActiveSkillCustomRepository { get; }
    public CustomRepository<PassiveSkillData, PassiveSkillCustomData, int> PassiveSkillCustomRepository { get; }
    public CustomRepository<BoostData, BoostCustomData, int> BoostCustomRepository { get; }
    public CustomRepository<StatusEffectData, StatusEffectCustomData, int> StatusEffectCustomRepository { get; }
    public CustomRepository<FunctionSetData, FunctionSetCustomData, string> FunctionSetCustomRepository { get; }
    public CustomRepository<SkillFunctionData, SkillFunctionCustomData, string> SkillFunctionCustomRepository { get; }
    public CustomRepository<StatusEffectFunctionData, StatusEffectFunctionCustomData, string> StatusEffectFunctionCustomRepository { get; }
    public CustomRepository<FunctionFxData, FunctionFxCustomData, string> FunctionFxCustomRepository { get; }

    internal TextCustomRepository<StringData> Texts { get; }
    /// <summary>
    /// Function sets take plain rows from here, not finished objects from
    /// SkillFunctionCustomRepository, because each new function must get the path of sets that led
    /// to it. If a function of set A links to A, that path already holds A and GetSkillFunctions
    /// throws instead of recursing without end.
    /// </summary>
    internal SkillFunctionRepository SkillFunctionRepository { get; }
}
