namespace Game.Battle.Skills.Functions;

/// <summary>Can be used up. Its status effect ends with it.</summary>
public interface IFunctionDispose : IFunctionBase
{
    bool Disposable { get; }
}
