namespace Game.Board.Effects;

/// <summary>In which of the board's three effect layers an effect is drawn.</summary>
public enum QfUIEffectDepthType
{
    Low = 0,
    Medium = 1,
    High = 2,
}
