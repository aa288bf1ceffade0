namespace QvApiModels.Store;

/// <summary>The store through which a package is paid.</summary>
public enum StoreType
{
    Undefined = 0,
    Editor = 1,
    Android = 2,
    Apple = 3,
    OneStore = 4,
    Huawei = 5,
}
