namespace Game.Ui.Rows;

/// <summary>How a group of pictures is changed as a whole.</summary>
public enum UIEffectMode
{
    None,
    GrayScale,
}
