namespace Game.Ui.Tooltips;

/// <summary>Where a tooltip lies, seen from the thing that it explains.</summary>
public enum TooltipPivotType
{
    /// <summary>Below it: the thing is at its upper edge.</summary>
    Up,

    /// <summary>Below it and to the right.</summary>
    UpLeft,

    Center,

    /// <summary>Above it.</summary>
    Down,
}
