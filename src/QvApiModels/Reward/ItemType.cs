namespace QvApiModels.Reward;

/// <summary>The kinds of thing in the reward service's lists.</summary>
public enum ItemType
{
    Currency = 0,
    Item = 1,
    Hero = 2,
    Helper = 3,
}
