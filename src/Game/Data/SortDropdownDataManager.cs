namespace Game.Data;

/// <summary>How lists are sorted.</summary>
public sealed partial class SortDropdownDataManager
{
}
