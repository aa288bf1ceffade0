namespace QvEngine.Drawing;

/// <summary>A filter over one graphic. Values may change every frame; graphics that share an effect object share a batch.</summary>
public abstract class Effect;
