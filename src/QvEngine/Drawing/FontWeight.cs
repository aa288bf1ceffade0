namespace QvEngine.Drawing;

/// <summary>How thick letters are.</summary>
public enum FontWeight
{
    Medium,
    Bold,

    /// <summary>For titles, combos and damage.</summary>
    Black,
}
