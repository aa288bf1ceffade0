namespace QvMetaTable.Interface;

/// <summary>A row that stands for one of the things in a box.</summary>
public interface IBoxEntry
{
    /// <summary>The box.</summary>
    int Id { get; }

    /// <summary>The place in the box.</summary>
    int RewardNum { get; }
}
