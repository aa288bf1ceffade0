namespace QvCore.Puzzle.Common;

/// <summary>Whether new blocks enter the board at a cell.</summary>
public enum SupplyType
{
    None = 0,
    Normal = 1,
}
